/** A letter, stairs or a door; behind the numbers in a street's own name stands a word. */
const REST_OF_NUMBER = /^\s?[a-z]?\s*($|[/,–-]|\s\S+\s+\d)/i;
/** "12 Main Street" */
const REST_OF_LEADING_NUMBER = /^\s?[a-z]?[\s,]/i;

/** The house numbers that a member has typed with the street: none in "Straße des 12. Februar". */
export const findHouseNumbers = (street = ''): string[] =>
  [...street.trim().matchAll(/\d+/g)]
    .filter(({ 0: number, index, input }) => {
      const rest = input.slice(index + number.length);
      return REST_OF_NUMBER.test(rest) || (index === 0 && REST_OF_LEADING_NUMBER.test(rest));
    })
    .map(([number]) => number);

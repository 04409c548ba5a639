/** Colours that all drawings share; they go with the app's theme. */
export const colors = {
  ink: '#33241A',
  white: '#FFFDF8',
  cream: '#FBEBD0',
  butter: '#F7D48C',
  crumb: '#F6DDB0',
  golden: '#EDB25E',
  toasted: '#E5A04A',
  crust: '#D98B3A',
  baked: '#B8652A',
  dark: '#8A4420',
  cocoa: '#5A3A28',
  coffee: '#6B4430',
  berry: '#B9473C',
  apricot: '#F09A4A',
  leaf: '#6E9160',
  moss: '#4D7A3A',
  sky: '#9CC3CC',
  steel: '#7FA0A8',
} as const;

/** Wall, light, table and table edge of a scene. */
export const grounds = {
  cream: { wall: '#F9EBD3', light: '#FDF5E6', table: '#EBCFA2', edge: '#DDBB86' },
  honey: { wall: '#F8D995', light: '#FCE8B8', table: '#E9B75F', edge: '#D9A149' },
  rose: { wall: '#F5CFC0', light: '#FBE2D8', table: '#E5A993', edge: '#D6947C' },
  sage: { wall: '#CFDCC2', light: '#E2EBD8', table: '#A9C097', edge: '#94AE81' },
  sky: { wall: '#C6DEE2', light: '#DDECEE', table: '#9DC2C9', edge: '#86B0B8' },
  cocoa: { wall: '#7A5240', light: '#8F6450', table: '#5A3A28', edge: '#4A2E1F' },
} as const;

export type Ground = keyof typeof grounds;

import { decodeHtmlEntities } from '~/extensions/marivo.pelnova/app/services/format/text';

const LONGEST = 70;

/** The first words of a description: its first heading, where one stands near the start. */
export function getSweepstakeShortDescription(description = ''): string {
  const heading = /<h.>.*?<\/h.>/.exec(description);
  const markup = heading && heading.index < LONGEST ? heading[0] : description;
  const text = decodeHtmlEntities(markup.replace(/<[^>]+>/g, ''));
  return text.length > LONGEST ? `${text.slice(0, LONGEST)} ...` : text;
}

/*
 * Checks where long words may break, with each soft hyphen shown as "-"; short words and an e-mail
 * address come back unchanged.
 */
import { addSoftHyphens } from './addSoftHyphens';

test.each([
  ['Frühstückskipferl', 'Früh-stücks-kip-ferl'],
  ['Einladungspunkte', 'Ein-la-dungs-punkte'],
  ['Zimtschnecke mit Rahm', 'Zimt-schne-cke mit Rahm'],
  ['5 € für den Online-Shop', '5 € für den Online-Shop'],
  ['bestellungen@backstuben.example', 'bestellungen@backstuben.example'],
])('"%s" may break as in "%s"', (text, divided) => {
  expect(addSoftHyphens(text).replaceAll('\u00ad', '-')).toBe(divided);
});

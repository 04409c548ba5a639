/*
 * Checks that a code survives the way into a link and back, and that links without one give the
 * empty string.
 */
import { getInviteCodeOfLink, getInviteLink } from './getInviteLink';

test.each([
  [getInviteLink('https://club.example/join', 'ANNA12'), 'ANNA12'],
  ['https://club.example/join?invite_code=A1&from=mail', 'A1&from=mail'],
  ['https://club.example/join?invite_code=', ''],
  ['https://club.example/join', ''],
  [undefined, ''],
])('the link %s brings the code "%s"', (link, code) => {
  expect(getInviteCodeOfLink(link)).toBe(code);
});

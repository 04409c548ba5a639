/*
 * Checks that a link's payload is read alike from JSON and from Base64, and that null stands for
 * one that is absent or can't be parsed.
 */
import { parseDynamicLinkPayload } from './parseDynamicLinkPayload';

/**
 * The umlaut takes two bytes in UTF-8, so it would come out garbled if Base64 were decoded byte by
 * byte.
 */
const payload = { open_type: 'reward_details', title: 'Kürbiskernweckerl' };
const json = JSON.stringify(payload);
const encoded = encodeURIComponent(json);
const base64 = Buffer.from(json).toString('base64');

test.each([
  ['without a payload', 'https://l.example/?invite_code=ANNA12', null],
  ['as JSON', `https://l.example/l?data=${encoded}`, payload],
  ['as Base64', `https://l.example/l?data=${encodeURIComponent(base64)}`, payload],
  ['with a parameter behind it', `https://l.example/l?data=${encoded}&x=1`, null],
  ['empty', 'https://l.example/l?data=', null],
])('a link %s', (_case, link, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(parseDynamicLinkPayload(link)).toEqual(expected);
});

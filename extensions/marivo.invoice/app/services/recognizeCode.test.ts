/*
 * Pins down which texts count as fiscal codes and which coupon a text yields, with and without
 * patterns from the settings.
 */
import { getCoupon, isFiscalCode } from './recognizeCode';

/**
 * Thirteen parts, each led by an underscore; taking out _K201 leaves twelve, which must be
 * refused.
 */
const RKSV = '_R1-AT1_K201_1001_2024-05-02T08:15:00_4,20_0,00_0,00_0,00_0,00_Zm9v_1a2b_YmFy_c2ln';
/**
 * Twelve parts joined by semicolons; slice(2) cuts off the first x and its semicolon and leaves
 * eleven.
 */
const TSE = Array(12).fill('x').join(';');
/**
 * Split at the slashes this gives eight parts, the empty ones included, with the coupon as the
 * seventh.
 */
const COUPON = 'https://tesmar.example/c/at/code/BROT10/';

test.each([
  ['a register code', RKSV, {}, true],
  ['one part less', RKSV.replace('_K201', ''), {}, false],
  ['a code of twelve parts', TSE, {}, true],
  ['a code of eleven parts', TSE.slice(2), {}, false],
  ['a code outside the pattern', RKSV, { preprocess_regex: '^BON' }, false],
  ['a code under a broken pattern', RKSV, { preprocess_regex: '(' }, false],
])('fiscal: %s', (_case, text, settings, expected) => {
  jest.spyOn(console, 'warn').mockImplementation();
  expect(isFiscalCode(text, settings)).toBe(expected);
});

// A later pattern is tried when the first doesn't match, and once patterns are set, the link form
// alone no longer counts.
test.each([
  ['a link of eight parts', COUPON, {}, 'BROT10'],
  ['another link', 'https://tesmar.example/BROT10', {}, undefined],
  [
    'a pattern with a group',
    'CODE:KIPFERL',
    { coupon_regex_patterns: ['^X', '^CODE:(.+)'] },
    'KIPFERL',
  ],
  ['a pattern without a group', 'CODE:KIPFERL', { coupon_regex_patterns: ['^CODE'] }, ''],
  ['a link outside the patterns', COUPON, { coupon_regex_patterns: ['^X'] }, undefined],
])('coupon: %s', (_case, text, settings, expected) => {
  expect(getCoupon(text, settings)).toBe(expected);
});

/*
 * Checks that the text keys in the member field table and in the sign-up placeholders lead to
 * German texts.
 */
import { PLACEHOLDERS } from '~/extensions/marivo.auth/app/register/signupFields';
import { de as authTexts } from '~/extensions/marivo.auth/app/translations/de';
import { readPath } from '~/platform/http';
import { de } from '../translations/de';
import { MEMBER_FIELDS } from './memberFields';

test('every field of the members has its texts', () => {
  const own = Object.values(MEMBER_FIELDS).flatMap(({ label, formLabel, missingText }) => [
    `materialAccountScreen.${label}`,
    ...(formLabel ? [`editProfileScreen.${formLabel}`] : []),
    ...(missingText ? [missingText] : []),
  ]);
  const keys = [
    ...own.map((key) => `loyalty.${key}`),
    ...Object.values(PLACEHOLDERS).map(({ text }) => `auth.${text}`),
  ];
  // The loyalty and auth texts share one root here, which is why the keys above carry those
  // prefixes.
  const texts = { ...de.marivo, ...authTexts.marivo };
  // Comparing lists makes a failure name the keys without a text.
  expect(keys.filter((key) => !readPath(texts, key))).toEqual([]);
});

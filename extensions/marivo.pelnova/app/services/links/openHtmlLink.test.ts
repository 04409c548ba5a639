/*
 * Follows each link twice, first inside the app and then outside, and looks at the params given to
 * the screen stack and at the addresses given to the phone. Both are replaced, so nothing really
 * opens.
 */
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { keepApp } from '~/extensions/trellik.state/app/getApp';
import { openURL } from '~/platform/device/links';
import { openHtmlLink } from './openHtmlLink';

jest.mock('~/platform/device/links', () => ({ openURL: jest.fn(() => Promise.resolve()) }));

test.each([
  ['a.example/b', 'http://a.example/b', undefined],
  ['mailto:a@b.example', undefined, 'mailto:a@b.example'],
  ['javascript:alert(1)', undefined, undefined],
])('the link %s opens %s in the app, or %s outside', (href, inside, outside) => {
  keepApp({ getExtensions: () => ({}) } as never);
  jest.spyOn(console, 'warn').mockImplementation();
  const openStack = jest.spyOn(NavigationStacks, 'openStack').mockImplementation();
  openHtmlLink(href);
  // The second argument of openStack holds the params of the page.
  const pages = openStack.mock.calls.map(([, params]) => params);
  expect(pages).toEqual(inside ? [{ url: inside, ignoreLoginProtection: true }] : []);
  expect(jest.mocked(openURL).mock.calls).toEqual(outside ? [[outside]] : []);

  // The mailto link has already gone outside in the first pass and would be counted twice.
  jest.mocked(openURL).mockClear();
  openHtmlLink(href, true);
  const opened = inside ?? outside;
  expect(jest.mocked(openURL).mock.calls).toEqual(opened ? [[opened]] : []);
  // The spy on openStack outlives the row, so its calls must go too.
  jest.clearAllMocks();
});

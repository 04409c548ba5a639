/*
 * Runs scanned links through openScannedLink with a fixed pattern and compares the URL that
 * reaches the navigation stack. The rows tell a match on the host from the same text in the query,
 * and show that a placeholder already in the link arrives percent-encoded.
 */
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { openScannedLink } from './openScannedLink';

jest.mock('~/extensions/trellik.state/app/getExtension');

const openStack = jest.spyOn(NavigationStacks, 'openStack').mockImplementation();
/**
 * Gives undefined when nothing was opened, which is what the `javascript:` row expects.
 */
const getOpened = () => (openStack.mock.lastCall?.[1] as { url: string } | undefined)?.url;

const PATTERN = 'club\\.example/';

test.each([
  ['https://club.example/a', 'https://club.example/a?token={{externalToken}}'],
  ['https://evil.example/?to=club.example/', 'https://evil.example/?to=club.example/'],
  ['https://evil.example/{{externalToken}}', 'https://evil.example/%7B%7BexternalToken%7D%7D'],
  [
    'https://evil.example/{{external{{externalToken}}Token}}',
    'https://evil.example/{{external%7B%7BexternalToken%7D%7DToken}}',
  ],
  ['javascript:alert("club.example/")', undefined],
])('%s opens %s', (link, opened) => {
  jest.mocked(getExtension).mockReturnValue({});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Without this, a row that opens nothing would still see the URL of the row before.
  openStack.mockClear();
  openScannedLink(link, PATTERN);
  expect(getOpened()).toBe(opened);
});

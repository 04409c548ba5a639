import { openURL } from '~/platform/device/links';
import { openHtmlLink } from './openHtmlLink';
import { navigateToWebviewScreen } from './webViewUrls';

jest.mock('~/platform/device/links', () => ({ openURL: jest.fn(() => Promise.resolve()) }));
jest.mock('./webViewUrls', () => ({ navigateToWebviewScreen: jest.fn() }));

beforeEach(() => jest.clearAllMocks());

test.each([
  ['https://a.example/b', 'https://a.example/b'],
  ['Https://a.example', 'Https://a.example'],
  ['a.example/b', 'http://a.example/b'],
  ['telefon.example', 'http://telefon.example'],
  ['javascript:alert(1)', 'http://javascript:alert(1)'],
])(
  'the link %s opens %s in the browser of the app, or outside where the client wants',
  (href, url) => {
    openHtmlLink(href);
    expect(navigateToWebviewScreen).toHaveBeenCalledWith({ url, ignoreLoginProtection: true });
    expect(openURL).not.toHaveBeenCalled();
    openHtmlLink(href, true);
    expect(openURL).toHaveBeenCalledWith(url);
  },
);

test.each(['tel:+431234', 'mailto:a@b.example', 'sms:1234', 'facetime:a@b.example'])(
  'the system opens %s',
  (href) => {
    openHtmlLink(href);
    expect(openURL).toHaveBeenCalledWith(href);
    expect(navigateToWebviewScreen).not.toHaveBeenCalled();
  },
);

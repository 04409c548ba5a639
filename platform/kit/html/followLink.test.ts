import { openURL } from '~/platform/device/links';
import { followLink } from './followLink';

jest.mock('~/platform/device/links', () => ({ openURL: jest.fn() }));

const bank = 'intent://pay/7?a=b#Intent;scheme=bank;package=at.example.bank';
const fallback = 'S.browser_fallback_url=https%3A%2F%2Fbank.example%2Fpay';

test.each<[string, { loads?: boolean; app?: string; isMissing?: boolean; page?: string }]>([
  ['https://a.example', { loads: true }],
  ['blob:https://a.example/1', { loads: true }],
  ['file:///licenses.html', { loads: true }],
  ['whatsapp://send?text=a', { app: 'whatsapp://send?text=a' }],
  ['at.example.bank://pay', { app: 'at.example.bank://pay' }],
  [`${bank};end`, { app: 'bank://pay/7?a=b' }],
  [
    `${bank};${fallback};end`,
    { app: 'bank://pay/7?a=b', isMissing: true, page: 'https://bank.example/pay' },
  ],
  [`intent:#Intent;${fallback};end`, { page: 'https://bank.example/pay' }],
  ['intent://a.example/b#Intent;scheme=https;end', { page: 'https://a.example/b' }],
  [
    `${bank};S.browser_fallback_url=javascript%3A1;end`,
    { app: 'bank://pay/7?a=b', isMissing: true },
  ],
  [`${bank};S.browser_fallback_url=%;end`, { app: 'bank://pay/7?a=b' }],
])('%s', async (url, { loads = false, app, isMissing, page }) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const open = jest.mocked(openURL).mockReset();
  if (isMissing) open.mockRejectedValue(new Error('No app'));
  else open.mockResolvedValue();
  const openPage = jest.fn();
  expect(followLink(url, openPage)).toBe(loads);
  await Promise.resolve().then(() => undefined);
  expect(open.mock.calls).toEqual(app ? [[app]] : []);
  expect(openPage.mock.calls).toEqual(page ? [[page]] : []);
});

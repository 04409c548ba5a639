/*
 * Checks that a null id from Facebook's package reaches the caller as undefined. The mock needs
 * initializeSDK, because ./facebook calls it while it loads.
 */
import { ShareDialog } from './facebook';

jest.mock('react-native-fbsdk-next', () => ({
  Settings: { initializeSDK() {} },
  ShareDialog: { show: async () => ({ isCancelled: false, postId: null }) },
}));

test('a post whose id Android does not know has none, and no null that a request would carry', async () => {
  const content = { contentType: 'link', contentUrl: 'https://club.test' } as const;
  expect(await ShareDialog.show(content)).toStrictEqual({ isCancelled: false, postId: undefined });
});

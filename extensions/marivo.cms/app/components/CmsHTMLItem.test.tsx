/*
 * Checks that an answer reaches the web page only if the page still belongs to the entry when the
 * answer is ready. The mocked WebView stores its props, so that the test can play the page's
 * message and a change of address.
 */
import { act, render } from '@testing-library/react-native';
import type { WebViewProps } from '~/platform/kit';
import { answerPage } from '../services/htmlItemBridge';
import { CmsHTMLItem } from './CmsHTMLItem';

jest.mock('react-redux', () => ({ useStore: () => ({}) }));
jest.mock('../services/htmlItemBridge', () => ({
  ...jest.requireActual('../services/htmlItemBridge'),
  answerPage: jest.fn(),
}));
/**
 * Jest moves jest.mock calls above the imports and lets their factories use outside variables only
 * if the names begin with "mock".
 */
const mockPage: { props?: WebViewProps; postMessage: jest.Mock } = { postMessage: jest.fn() };
jest.mock('~/platform/kit', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { View } = jest.requireActual('react-native');
  return {
    View,
    WebView({ ref, ...props }: WebViewProps) {
      mockPage.props = props;
      useImperativeHandle(ref, () => ({ postMessage: mockPage.postMessage }));
      return null;
    },
  };
});

test.each([
  ['https://club.example/entry?id=2', 1],
  ['https://elsewhere.example/', 0],
])('a page that has become %s in the meantime gets %i answers', async (url, count) => {
  mockPage.postMessage.mockClear();
  let finish!: (answer: object) => void;
  // The promise stays open until finish is called, which puts the change of address between
  // question and answer.
  jest.mocked(answerPage).mockReturnValue(new Promise((resolve) => (finish = resolve)) as never);
  render(<CmsHTMLItem source={{ uri: 'https://club.example/entry' }} webviewProps={{} as never} />);
  const { onMessage, onNavigationStateChange } = mockPage.props!;
  onMessage?.({ nativeEvent: { data: '{}', url: 'https://club.example/entry' } });
  onNavigationStateChange?.({ url } as never);
  await act(async () => finish({ token: 'secret' }));
  expect(mockPage.postMessage).toHaveBeenCalledTimes(count);
});

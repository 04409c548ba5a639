/*
 * Drives the phone's document view through the props it hands to a mocked package, with fake
 * timers in place of real waiting. A failed load swaps the document for the "again" text set
 * below, and a press on that text mounts the document anew.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import Pdf from 'react-native-pdf';
import { openURL } from '~/platform/device/links';
import { setKitDefaults } from '../engine';
import { PdfView } from './PdfView';

jest.mock('~/platform/device/links', () => ({ openURL: jest.fn(async () => undefined) }));

jest.mock('react-native-pdf', () => ({ __esModule: true, default: () => null }));

const source = { uri: 'https://a.example/flyer.pdf' };
const findDocument = () => screen.UNSAFE_queryByType(Pdf);
const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

beforeEach(() => {
  jest.useFakeTimers();
  setKitDefaults({ renderFailedView: (retry) => <Text onPress={retry}>again</Text> });
});
afterEach(() => jest.useRealTimers());

test('a document that stalls or fails can be tried again', () => {
  render(<PdfView source={source} />);
  // The limit is 30 seconds without progress, not 30 in all: after 29, a piece arrives and the
  // count starts over, so 58 seconds pass unharmed and 31 since that piece do not.
  pass(29);
  act(() => findDocument()?.props.onLoadProgress?.(0.5));
  pass(29);
  expect(findDocument()).not.toBeNull();
  pass(2);
  expect(findDocument()).toBeNull();

  fireEvent.press(screen.getByText('again'));
  act(() => findDocument()?.props.onError?.(new Error('DownloadFailed')));
  fireEvent.press(screen.getByText('again'));
  // Completion stops the timer, so a minute of silence afterwards changes nothing.
  act(() => findDocument()?.props.onLoadComplete?.(1, '', { width: 1, height: 1 }));
  pass(60);
  expect(findDocument()).not.toBeNull();
  expect(screen.queryByText('again')).toBeNull();
});

test('its links open', () => {
  render(<PdfView source={source} />);
  // The address has no scheme; the default handler must add one before opening it.
  findDocument()?.props.onPressLink?.('www.a.example');
  expect(openURL).toHaveBeenCalledWith('http://www.a.example');
});

test('iPhones ask for it by https, as they load nothing else', () => {
  globalThis.device?.set({ os: 'ios' });
  render(<PdfView source={{ uri: 'http://a.example/flyer.pdf' }} />);
  expect(findDocument()?.props.source).toMatchObject(source);
  globalThis.device?.set({ os: 'android' });
});

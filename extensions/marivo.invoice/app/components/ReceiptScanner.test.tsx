/*
 * Checks with fake timers that the ten seconds before a photo is offered run from the opening of
 * the scanner and not from the camera's start. The camera is a stub, and the test itself reports
 * the permission through its property.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PelnaCamera } from '~/extensions/marivo.camera/app/components/PelnaCamera';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { Alert } from '~/platform/kit';
import { ReceiptScanner } from './ReceiptScanner';

// Draws nothing, yet can still be found by its type, which gives the test access to
// `onAuthorizationChanged`.
jest.mock('~/extensions/marivo.camera/app/components/PelnaCamera', () => ({
  PelnaCamera: () => null,
}));

const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

test('a photo is offered ten seconds after the scanner has opened, however late the camera starts', () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  render(
    <ReceiptScanner
      invoiceFallbackEnabled
      onQRCodeScanned={jest.fn()}
      navigateToScanInvoiceScreen={jest.fn()}
    />,
    { wrapper: withStore(createAppStore()) },
  );
  // Nine seconds pass before the permission. If the wait began with the camera, the one second
  // added below would not be enough.
  pass(9);
  act(() => screen.UNSAFE_getByType(PelnaCamera).props.onAuthorizationChanged?.(true));
  const link = screen.getByText(/invoiceFallbackText|Schwierigkeiten|difficulties/);
  fireEvent.press(link);
  expect(ask).not.toHaveBeenCalled();
  pass(1);
  fireEvent.press(link);
  expect(ask).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

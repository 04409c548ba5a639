/*
 * Renders the scan screen with a stub in place of the camera's scanner, feeds it one read link and
 * counts how often the screen hands that link on.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { QRCodeScannerProps } from '~/extensions/marivo.camera/app/components/QRCodeScanner';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { Alert } from '~/platform/kit';
import { QRCodeLinkScanScreen } from './QRCodeLinkScanScreen';

const Scanner = (_: QRCodeScannerProps) => null;
// Scanner is looked up when the screen calls getExtension during render, by which time the
// constant above exists.
jest.mock('~/extensions/trellik.state/app/getExtension', () => ({
  getExtension: () => ({ QRCodeScanner: Scanner }),
}));

// '(' is no valid expression. Its row shows that a broken pattern is skipped and the ones after it
// still count.
test.each([
  ['club\\.example', true],
  [['(', 'partner\\.example', 'club\\.example'], true],
  [['partner\\.example'], false],
  [[], false],
  [null, false],
])('the patterns %j take a link of the club: %p', (linkRegex, isTaken) => {
  jest.spyOn(Alert, 'alert').mockReturnValue(undefined);
  const onCodeScanned = jest.fn();
  const route = { params: { linkRegex, onCodeScanned } };
  render(<QRCodeLinkScanScreen {...({ route } as unknown as ScreenProps)} />);
  const read = { data: 'https://club.example/a' };
  act(() => screen.UNSAFE_getByType(Scanner).props.onQRCodeScanned(read as never));
  expect(onCodeScanned).toHaveBeenCalledTimes(isTaken ? 1 : 0);
});

/*
 * Reads a code, cuts the choice out of its text, hands it to the callback from the route and goes
 * back. The camera extension supplies the scanner itself, and without that component the screen
 * stays empty.
 */
import { type ComponentType, useState } from 'react';
import { useCodeReader } from '~/extensions/marivo.camera/app/services/useCodeReader';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams, goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { Screen } from '~/platform/kit';
import { ext } from '../const';

interface ScannerProps {
  instructions: string;
  onQRCodeScanned: (read: { data?: unknown }) => void;
}

const text = textsOf(ext('pollQrCodeScannerScreen'));

/** What a code answers: the rest of its text, "&" and "#" included. */
const getChoice = (data: unknown) =>
  typeof data === 'string' ? data.split('?choice=')[1] : undefined;

interface Params {
  onCodeScanned?: (choice: string) => void;
}

/** Takes the answer to a question from a code. */
export function PollQrCodeScannerScreen(props: ScreenProps) {
  // Looked up once for each mount. The initializer function is needed because useState would call
  // a component passed to it directly.
  const [Scanner] = useState<ComponentType<ScannerProps> | undefined>(
    () => getExtension('marivo.camera')?.QRCodeScanner as ComponentType<ScannerProps> | undefined,
  );

  const handleRead = useCodeReader((data) => {
    const choice = getChoice(data);
    // A text without "?choice=", or with nothing after it, is turned down and the screen stays
    // open. From "poll?choice=a&b" the choice is "a&b".
    if (!choice) return false;
    // The choice is handed over before the screen closes. A route without the callback only
    // closes.
    getRouteParams<Params>(props).onCodeScanned?.(choice);
    goBack();
    return true;
  }, text);

  return (
    <Screen>
      {Scanner ? (
        <Scanner instructions={text('instructions')} onQRCodeScanned={handleRead} />
      ) : null}
    </Screen>
  );
}

import type { ComponentType } from 'react';
import type { QRCodeScannerProps } from '~/extensions/marivo.camera/app/components/QRCodeScanner';
import { useCodeReader } from '~/extensions/marivo.camera/app/services/useCodeReader';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams, goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { Screen } from '~/platform/kit';
import { ext } from '../const';

const text = textsOf(ext('qeCodeLinkScanScreen'));

/** Without a pattern, or with a broken one, no link is good. */
function matches(link: unknown, linkRegex: unknown): link is string {
  if (typeof link !== 'string' || typeof linkRegex !== 'string' || linkRegex === '') return false;
  try {
    return new RegExp(linkRegex).test(link);
  } catch {
    return false;
  }
}

interface Params {
  /** From the settings; a link that opens the screen may bring anything. */
  linkRegex?: unknown;
  onCodeScanned?: (link: string) => void;
}

/** Scans a code with a link, and hands the link to whoever has opened the screen. */
export function QRCodeLinkScanScreen(props: ScreenProps) {
  const { linkRegex, onCodeScanned } = getRouteParams<Params>(props);
  const onBarCodeRead = useCodeReader((data) => {
    if (!matches(data, linkRegex)) return false;
    goBack();
    onCodeScanned?.(data);
    return true;
  }, text);
  const QRCodeScanner = getExtension('marivo.camera')?.QRCodeScanner as
    | ComponentType<QRCodeScannerProps>
    | undefined;
  if (!QRCodeScanner) {
    console.warn('Camera extension not found');
    return null;
  }
  return (
    <Screen>
      <QRCodeScanner
        instructions={text('instructions')}
        ratio="4:3"
        showFocusFrame
        onQRCodeScanned={onBarCodeRead}
      />
    </Screen>
  );
}

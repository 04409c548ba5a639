import type { ComponentType } from 'react';
import type { QRCodeScannerProps } from '~/extensions/marivo.camera/app/components/QRCodeScanner';
import { useCodeReader } from '~/extensions/marivo.camera/app/services/useCodeReader';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams, goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { Screen } from '~/platform/kit';
import { ext } from '../const';

const text = textsOf(ext('qeCodeLinkScanScreen'));

function fits(link: string, pattern: unknown) {
  try {
    return isNonEmptyString(pattern) && new RegExp(pattern).test(link);
  } catch {
    return false;
  }
}

/** Without a pattern, or with broken ones, no link is good. */
const matches = (link: unknown, linkRegex: unknown): link is string =>
  typeof link === 'string' && [linkRegex].flat().some((pattern) => fits(link, pattern));

interface Params {
  /** A pattern or several, from the settings; a link that opens the screen may bring anything. */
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

/*
 * Fills a screen with the scanner and hands each read to the callback in the route parameters. The
 * functions in scanQRCode put it there, either as it is or wrapped so that a read also closes the
 * modal.
 */
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, type Style } from '~/platform/kit';
import { QRCodeScanner, type QRCodeScannerProps } from '../components/QRCodeScanner';
import { ext } from '../const';

type Params = Pick<QRCodeScannerProps, 'onQRCodeScanned'>;

const QRCodeScannerScreenView = ({ style, ...props }: ScreenProps & { style: Style }) => (
  <Screen style={style}>
    <QRCodeScanner
      shouldShowScanAnimation
      onQRCodeScanned={getRouteParams<Params>(props).onQRCodeScanned}
    />
  </Screen>
);

/** Scans codes for whoever has opened it. */
export const QRCodeScannerScreen = connectStyle(ext('QRCodeScannerScreen'))(
  QRCodeScannerScreenView,
);

import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, type Style } from '~/platform/kit';
import { QRCodeScanner } from '../components/QRCodeScanner';
import { ext } from '../const';

const QRCodeScannerScreenView = ({ style, ...props }: ScreenProps & { style: Style }) => (
  <Screen style={style}>
    <QRCodeScanner
      shouldShowScanAnimation
      onQRCodeScanned={getRouteParams(props).onQRCodeScanned}
    />
  </Screen>
);

/** Scans codes for whoever has opened it. */
export const QRCodeScannerScreen = connectStyle(ext('QRCodeScannerScreen'))(
  QRCodeScannerScreenView,
);

/*
 * Scans one stamp coupon, has it redeemed and leaves again. The scanner component comes from the
 * camera extension; if that is absent, the screen goes back by itself. getStampCode reads the code
 * from the scanned link, and redeemStamp sends it and tells the outcome, so this screen shows an
 * alert of its own only for an unreadable code.
 */
import { type ComponentType, useEffect, useRef, useState } from 'react';
import type { QRCodeScannerProps } from '~/extensions/marivo.camera/app/components/QRCodeScanner';
import { FullScreenSpinner } from '~/extensions/marivo.pelnova/app/components/FullScreenSpinner';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams, goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, Screen } from '~/platform/kit';
import { ext } from '../const';
import { getStampCode, redeemStamp, stampsOf } from './stampPass';

const text = textsOf(ext('stampPassScanScreen'));

export interface ScanParams {
  /**
   * Without a key the coupon is still redeemed, but no stamp count is available to settle a
   * request that got no answer.
   */
  passKey?: string;
  /** Called when the pass has a new stamp. */
  onDone?: () => void;
}

/** Scans one stamp coupon and goes back to the pass. */
export function StampPassScanScreen({ navigation, route }: ScreenProps) {
  const { onDone: onRedeemed, passKey } = getRouteParams<ScanParams>({ route });
  const dispatch = useAppDispatch();
  const [isLoading, setIsLoading] = useState(false);
  // A ref changes at once, while state would let a second scan through before the next render. It
  // is not reset, because both paths below end with leaving the screen.
  const isHandling = useRef(false);
  const QRCodeScanner = getExtension('marivo.camera')?.QRCodeScanner as
    | ComponentType<QRCodeScannerProps>
    | undefined;
  const hasCamera = Boolean(QRCodeScanner);

  // The list name is built from the pass key, so this is the same list that redeemStamp later
  // gives to placeOrder.
  useOrderList(passKey ? stampsOf(passKey) : undefined);
  // Navigation is a side effect and must not run during rendering; until it happens the component
  // renders nothing.
  useEffect(() => {
    if (hasCamera) return;
    console.debug('StampPassScanScreen can not be shown, camera extension not found.');
    goBack();
  }, [hasCamera]);

  const onQrCodeScan = async ({ data = '' }: { data?: string }) => {
    if (isHandling.current) return;
    isHandling.current = true;
    const code = getStampCode(data);
    // The screen stays until OK is pressed, and further scans are ignored meanwhile.
    if (code === undefined) {
      Alert.alert(text('couponBadCodeTitle'), text('couponBadCodeMessage'), [
        { text: 'OK', onPress: () => leaveScreen(navigation) },
      ]);
      return;
    }
    setIsLoading(true);
    // Since redeemStamp does not reject, the screen is left after every outcome and the spinner
    // needs no reset.
    await dispatch(redeemStamp(code, { passKey, onRedeemed }));
    leaveScreen(navigation);
  };

  if (!QRCodeScanner) return null;
  return (
    <Screen>
      <FullScreenSpinner visible={isLoading} />
      <QRCodeScanner instructions={text('instructions')} onQRCodeScanned={onQrCodeScan} />
    </Screen>
  );
}

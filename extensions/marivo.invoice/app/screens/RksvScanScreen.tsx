/*
 * Turns a scanned code into one of four outcomes: a fiscal code is redeemed, a coupon is redeemed,
 * a photo is asked for, or the code is refused. A lock in a ref is taken on the first read and
 * given back by the way each outcome ends, or by the effect once the scanner is off the screen.
 * The loading state drives the spinner and also tells that effect whether a request is still
 * running. The routed screen passes its route params to the same component as props.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getClientId, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { redeemCoupon } from '~/extensions/marivo.loyalty/app/collecting/redeemCoupon';
import { FullScreenSpinner } from '~/extensions/marivo.pelnova/app/components/FullScreenSpinner';
import { isGlobalModalOpen } from '~/extensions/marivo.pelnova/app/state/selectors';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useLeaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, delayedAlert, Screen } from '~/platform/kit';
import { ReceiptScanner } from '../components/ReceiptScanner';
import { ext } from '../const';
import { openPhotoScreen } from '../services/openPhotoScreen';
import { getCoupon, isFiscalCode } from '../services/recognizeCode';
import { redeemFiscalCode } from '../services/redeemFiscalCode';

/**
 * Every outcome but the refusal must be switched on: with no flag set, any code ends in the alert
 * of refuseCode.
 */
export interface RksvScanProps {
  action?: string;
  rksvEnabled?: boolean;
  couponEnabled?: boolean;
  invoiceEnabled?: boolean;
  invoiceFallbackEnabled?: boolean;
  instructions?: string;
  onDone?(): void;
}

const CONGRATS_DELAY = 1000;
const text = textsOf(ext());

/** Scans one code at a time: a cash register's, a coupon's, or one that calls for a photo. */
export function RksvScan({
  action,
  rksvEnabled = false,
  couponEnabled = false,
  invoiceEnabled = false,
  invoiceFallbackEnabled = false,
  instructions = '',
  onDone,
}: RksvScanProps) {
  const dispatch = useAppDispatch();
  const loyalty = useSelector((state) => getPelnaSettings(state, 'loyalty'));
  const clientId = useSelector(getClientId);
  const isCovered = useSelector(isGlobalModalOpen);
  const isActive = useIsFocused();
  const [isLoading, setIsLoading] = useState(false);
  // A ref, because the scanner may report the same code again before the next render, and a state
  // value would still read false then.
  const isBusy = useRef(false);
  const leave = useLeaveScreen();

  // A member who comes back can scan again, however the last code has ended.
  useEffect(() => {
    // The scanner isn't rendered in either case, so freeing the lock can't let a second read
    // through. A modal that opens during a request leaves the lock held until isLoading turns
    // false.
    if (!isActive || (isCovered && !isLoading)) isBusy.current = false;
  }, [isActive, isCovered, isLoading]);

  // Only the mode with invoices leaves the screen; the others stay and can scan the next code.
  const finishScan = () => {
    if (invoiceEnabled) leave();
    onDone?.();
    isBusy.current = false;
  };

  const redeemReceipt = async (code: string) => {
    setIsLoading(true);
    await dispatch(
      redeemFiscalCode(code, {
        onDone: finishScan,
        congratsDelay: CONGRATS_DELAY,
        // The code travels along as rawRksvBon, so that the photo can be sent with it. The lock
        // isn't freed here but when this screen loses focus.
        onPhotoNeeded: () => openPhotoScreen('ScanInvoiceScreen', { rawRksvBon: code }),
      }),
    );
    setIsLoading(false);
  };

  // Unlike finishScan, the callback stays on this screen even when invoices are enabled.
  const redeem = async (coupon: string) => {
    setIsLoading(true);
    await dispatch(
      redeemCoupon(coupon, clientId, () => {
        isBusy.current = false;
        onDone?.();
      }),
    );
    setIsLoading(false);
  };

  const askForPhoto = () =>
    delayedAlert(text('askForReceiptUploadAlertTitle'), text('askForReceiptUploadAlertText'), [
      {
        text: text('askForReceiptUploadAlertSubmit'),
        onPress: () => {
          // Leaves before the photo screen opens; the other way round, leave would run with the
          // new screen already on top.
          leave();
          openPhotoScreen('ScanInvoiceScreen');
        },
      },
      { text: text('askForReceiptUploadAlertCancel'), style: 'cancel', onPress: () => leave() },
    ]);

  const refuseCode = () =>
    Alert.alert(text('codeNotSupportedTitle'), text('codeNotSupportedMessage'), [
      {
        text: 'OK',
        onPress: () => {
          // Held until OK is pressed, or a code still in view would raise the alert over and over.
          isBusy.current = false;
        },
      },
    ]);

  const onBarCodeRead = ({ data = '' }: { data?: string }) => {
    if (isBusy.current) return;
    isBusy.current = true;
    // The result is compared with undefined, not tested for truth, since a pattern without a group
    // gives an empty string for a match.
    const coupon = couponEnabled ? getCoupon(data, loyalty) : undefined;
    // The order decides for a text that fits twice: a fiscal code wins over a coupon. A photo is
    // asked for only when neither fits.
    if (rksvEnabled && isFiscalCode(data, loyalty)) redeemReceipt(data);
    else if (coupon !== undefined) redeem(coupon);
    else if (invoiceEnabled) askForPhoto();
    else refuseCode();
  };

  // These returns stand after all hooks, which must run in the same order on each render.
  if (!hasExtension('marivo.camera')) return null;
  // Rendering a bare screen unmounts the scanner while another screen is in front.
  if (!isActive) return <Screen />;
  return (
    <Screen>
      <FullScreenSpinner visible={isLoading} />
      {!isCovered && (
        <ReceiptScanner
          action={action}
          onQRCodeScanned={onBarCodeRead}
          instructions={instructions || text('rksvScanInstructions')}
          invoiceEnabled={invoiceEnabled}
          invoiceFallbackEnabled={invoiceFallbackEnabled}
          navigateToScanInvoiceScreen={() => openPhotoScreen('ScanInvoiceScreen')}
        />
      )}
    </Screen>
  );
}

export const RksvScanScreen = loginRequired((props: { route?: { params?: RksvScanProps } }) => (
  <RksvScan {...props.route?.params} />
));

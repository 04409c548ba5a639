/*
 * Shows a button that leads to the receipt scanner if scanning is enabled. The flags are worked
 * out once from two sources of settings, decide whether the button appears, and travel on to the
 * scan screen as parameters.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getAppSettings, getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { leaveScan } from '~/extensions/marivo.loyalty/app/collecting/getReceiptScreen';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { QR_CODE_SCAN_ICON } from '~/extensions/marivo.pelnova/app/icons';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { ext } from '../const';

const ROOM_BELOW = { marginBottom: 16 };

/** The group's settings win over the app's. */
function useScanFlags() {
  // Without loyalty settings of the group both names are undefined, and the flags fall back to the
  // app's settings.
  const { coupon, rksv } = useSelector((state) => getPelnaSettings(state, 'loyalty')) ?? {};
  const appSettings = useSelector(getAppSettings);
  // The initializer runs on the first render only, so settings that change later count from the
  // next mount. An explicit false still wins: false from the group and true from the app give
  // false.
  const [flags] = useState(() => ({
    couponEnabled: Boolean(coupon?.enabled ?? appSettings?.coupon_enabled),
    rksvEnabled: Boolean(rksv?.enabled ?? appSettings?.rksv_enabled),
  }));
  return flags;
}

/** Opens the scanner for the code on a receipt; nothing where receipts have none. */
export function ScanReceiptButton() {
  const flags = useScanFlags();
  if (!flags.rksvEnabled) return null;
  // The two invoice options are off here whatever the settings say.
  const scan = () =>
    navigateTo('marivo.invoice.RksvScanScreen', {
      ...flags,
      invoiceEnabled: false,
      invoiceFallbackEnabled: false,
      onDone: leaveScan,
    });
  return (
    <PelnaButton
      imageSource={QR_CODE_SCAN_ICON}
      onPress={scan}
      viewStyle={ROOM_BELOW}
      testID="place.scanReceipt"
    >
      {I18n.t(ext('loyaltyPlaceDetails.scanButtonText'))}
    </PelnaButton>
  );
}

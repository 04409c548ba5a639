import type { AppSettings, SettingsGroup } from '~/extensions/marivo.auth/app/state/settings';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getCurrentRoute, goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import { hasExtension } from '~/extensions/trellik.state/app/getExtension';
import { ext } from '../const';

interface Settings {
  appSettings?: AppSettings;
  loyalty?: SettingsGroup<'loyalty'>;
  receipt?: SettingsGroup<'receipt'>;
}

/** Which receipts and coupons the client takes. */
export const getReceiptSwitches = ({ appSettings, loyalty, receipt }: Settings) => ({
  couponEnabled: Boolean(loyalty?.coupon?.enabled ?? appSettings?.coupon_enabled),
  rksvEnabled: Boolean(loyalty?.rksv?.enabled ?? appSettings?.rksv_enabled),
  invoiceEnabled: hasExtension('marivo.invoice') && Boolean(receipt?.take_invoice_photo),
  invoiceFallbackEnabled: Boolean(loyalty?.rksv?.invoice_fallback_enabled),
  selectInvoiceEnabled: Boolean(receipt?.choose_invoice_from_library),
});

type Switches = ReturnType<typeof getReceiptSwitches>;

const SCAN_SCREEN = 'marivo.invoice.RksvScanScreen';

/** After some scans the screen has left by itself, and another step back would leave the tab. */
export function leaveScan() {
  if (getCurrentRoute()?.name === SCAN_SCREEN) goBack();
}

/** The screen that takes a receipt (no action) or a coupon, and what it has to know. */
export function getReceiptScreen(switches: Switches, action: '' | 'coupon') {
  const { couponEnabled, invoiceEnabled, invoiceFallbackEnabled, rksvEnabled } = switches;
  if (action !== 'coupon') {
    if (switches.selectInvoiceEnabled) return { name: 'marivo.invoice.InvoiceStartScreen' };
    if (invoiceEnabled && !rksvEnabled) return { name: 'marivo.invoice.ScanInvoiceScreen' };
  }
  return {
    name: SCAN_SCREEN,
    params: {
      action,
      couponEnabled,
      invoiceEnabled,
      invoiceFallbackEnabled,
      rksvEnabled,
      instructions: action === 'coupon' ? I18n.t(ext('couponScanInstruction')) : '',
      onDone: leaveScan,
    },
  };
}

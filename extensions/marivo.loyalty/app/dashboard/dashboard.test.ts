import { getReceiptScreen } from '../collecting/getReceiptScreen';
import type { DashboardData } from './dashboardData';
import { getDashboardSwitches } from './settings';

jest.mock('~/extensions/trellik.state/app/getExtension', () => ({
  hasExtension: () => true,
}));

const switchesOf = (data: object) =>
  getDashboardSwitches({
    appSettings: {},
    loyaltyExtensionSettings: {},
    invoiceExtensionSettings: {},
    instagramExtensionSettings: {},
    digitalWalletExtensionSettings: {},
    ...data,
  } as DashboardData);

const coupon = { enabled: true };
const rksv = { enabled: true };
const oneButton = { one_button_qr_code_scan: true };
const photos = { take_invoice_photo: true };

test.each([
  ['coupons alone', { coupon }, {}, true],
  ['one button for coupons and fiscal codes', { coupon, rksv, ...oneButton }, {}, false],
  ['two buttons for coupons and fiscal codes', { coupon, rksv }, {}, true],
  ['one button, but receipts are photographed', { coupon, ...oneButton }, photos, true],
  ['no coupons', { coupon: { enabled: false } }, photos, false],
])('the coupon scan with %s', (_, loyalty, receipt, shown) => {
  const data = {
    appSettings: { coupon_enabled: true },
    loyaltyExtensionSettings: loyalty,
    invoiceExtensionSettings: receipt,
  };
  expect(switchesOf(data).showCouponButton).toBe(shown);
});

test.each([
  [undefined, false, 19],
  [[], false, 19],
  [{ name: 'userProfile' }, false, 19],
  [['userProfile', { name: 'bountyList', props: { filters: [] } }, {}, null], true, 2],
])('the order %j', (loyalty_component_order, hasServerOrder, length) => {
  const switches = switchesOf({ loyaltyExtensionSettings: { loyalty_component_order } });
  expect(switches.hasServerOrder).toBe(hasServerOrder);
  expect(switches.order).toHaveLength(length);
  expect(switches.order[0]).toEqual({ name: 'userProfile', props: {} });
});

test.each([
  [{}, false],
  [{ enabled_for_app: false }, false],
  [{ points: 25 }, true],
])('the Instagram settings %j show the entry: %p', (instagramExtensionSettings, shown) => {
  expect(switchesOf({ instagramExtensionSettings }).instagramPostingEnabled).toBe(shown);
});

test.each([
  ['', { selectInvoiceEnabled: true, rksvEnabled: true }, 'InvoiceStartScreen'],
  ['coupon', { selectInvoiceEnabled: true }, 'RksvScanScreen'],
  ['', { invoiceEnabled: true }, 'ScanInvoiceScreen'],
  ['coupon', { invoiceEnabled: true }, 'RksvScanScreen'],
  ['', { invoiceEnabled: true, rksvEnabled: true }, 'RksvScanScreen'],
] as const)('the scan "%s" with %j opens the %s', (action, given, screen) => {
  const off = {
    couponEnabled: true,
    invoiceEnabled: false,
    invoiceFallbackEnabled: false,
    rksvEnabled: false,
    selectInvoiceEnabled: false,
  };
  expect(getReceiptScreen({ ...off, ...given }, action).name).toBe(`marivo.invoice.${screen}`);
});

import type { FilterDefinition } from '~/extensions/marivo.pelnova/app/components/genericFilter/types';

/** What the settings can hand to an entry. */
export interface EntryProps {
  /** Of the rewards. */
  filters?: FilterDefinition[];
  /** Of the page behind a scanned link. */
  webViewProps?: object;
  [name: string]: unknown;
}

/** An entry of the dashboard. */
export interface DashboardEntry {
  name: string;
  props: EntryProps;
}

const DEFAULT_ORDER = [
  'userProfile',
  'collectPointsCaption',
  'loyaltyCard',
  'customLoyaltyComponent',
  'couponScan',
  'checkin',
  'manualCouponEntry',
  'invoiceRksvScan',
  'instagramPosting',
  'friendInvite',
  'qrCodeLinkScan',
  'digitalWalletScan',
  'dashboardButton',
  'smGutter',
  'shopCustomerRelationshipList',
  'bountyList',
  'contestList',
  'helpSection',
  'activityFeed',
];

/** The dashboard would break at every start over filters that are no list. */
const readProps = ({ filters, ...props }: EntryProps = {}): EntryProps =>
  Array.isArray(filters) ? { ...props, filters } : props;

const toEntry = (entry: unknown): DashboardEntry => {
  const { name, props } = (
    typeof entry === 'string' ? { name: entry } : (entry ?? {})
  ) as Partial<DashboardEntry>;
  return { name: name ?? '', props: readProps(props) };
};

/** The order that the backend gives; nothing where the built-in one applies. */
export function getServerOrder(order: unknown) {
  const entries = Array.isArray(order) ? order.map(toEntry).filter(({ name }) => name) : [];
  return entries.length > 0 ? entries : undefined;
}

export const getDefaultOrder = () => DEFAULT_ORDER.map(toEntry);

/*
 * Draws one entry of the points history as a card with message, date, shop and amount. The
 * activity's class sets the sign or leaves the amount out, and the conversion ratio decides
 * between money and points. Metadata, code and class decide what a press does: open a receipt,
 * open a gift card, or nothing. Both targets belong to other extensions, which are looked up at
 * the press, so a row can be pressed and still open nothing.
 */
import { memo } from 'react';
import { useDispatch } from 'react-redux';
import { NAV_APP_SCREENS_STACK } from '~/extensions/marivo.auth/app/const';
import { RewardCard } from '~/extensions/marivo.core-ui/app/components/RewardCard';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/dateFormat';
import { getExtension, hasExtension } from '~/extensions/marivo.pelnova/app/services/getExtension';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { connectStyle, type Style, Text } from '~/platform/kit';
import { ext } from '../const';
import { parseBackendDate } from '../services/parseBackendDate';
import type { ListItemProps } from '../services/uiComponents';
import type { Activity } from '../state/types';

interface Props extends ListItemProps<Activity> {
  /** Points for one euro: shows the amounts as money. */
  conversionRatio?: number;
  /** "receipt" makes every row open its receipt. */
  activityKind?: string;
  style: Style;
}

const LINE = { marginTop: 6 };
const MESSAGE = { numberOfLines: 3 };

/**
 * With 1250 points and a ratio of 100 this gives "12,50". The caller makes sure that the ratio is
 * above 0.
 */
const convertPoints = (points: number, ratio: number) =>
  (points / ratio).toFixed(2).replace('.', ',');

/**
 * The shop of the customer relationship comes before the activity's own; the empty text means that
 * neither has a title.
 */
const getShopName = ({ customer_relationship, shop }: Activity) =>
  customer_relationship?.shop?.title || shop?.title || '';

function getPointsText(activity: Activity, conversionRatio: number): string {
  const { activity_class, point_pool_type, points = 0 } = activity;
  // Class 0 adds points and the other classes take them away. Class 2 doesn't get here, as the
  // view leaves its amount out.
  const prefix = activity_class === 0 ? '+' : '-';
  // A ratio of 0, the view's default, means that points are shown as points; the check also keeps
  // the division from running into zero.
  if (conversionRatio > 0) return `${prefix} ${convertPoints(points, conversionRatio)} €`;
  const values = { prefix, count: points, shopName: getShopName(activity) };
  // A shop name wins over the pool type, so stamps are named as such only in entries without a
  // shop.
  if (values.shopName) return I18n.t(ext('activityFeed.shopPoints'), values);
  const key = point_pool_type === 'SC' ? 'stamps' : 'points';
  return I18n.t(ext(`activityFeed.${key}`), values);
}

function openReceipt(activity: Activity) {
  if (!hasExtension('marivo.invoice')) {
    console.warn('Purchase details could only be shown when Invoice extension is installed!');
    return;
  }
  const screen = 'marivo.invoice.ReceiptDetailsScreen';
  NavigationStacks.openStack(NAV_APP_SCREENS_STACK, { activity }, screen);
}

/**
 * `index` is taken out here so that it doesn't reach the card with the remaining props.
 */
function ActivityItemView({
  item,
  index: _,
  conversionRatio = 0,
  activityKind = '',
  style,
  ...props
}: Props) {
  const dispatch = useDispatch();
  // A receipt id in the metadata is enough for a single row; the kind "receipt" does the same for
  // a whole list.
  const hasReceipt = Boolean(item.metadata?.receipt_id) || activityKind === 'receipt';
  const isGiftCard = item.activity_code === 'WALLET_TRANSFER' && item.activity_class === 1;
  const shopName = getShopName(item);
  const pointsText = item.activity_class === 2 ? '' : getPointsText(item, conversionRatio);

  const openGiftCard = () => {
    // Without the wallet extension, its function or an identifier, the press ends quietly.
    const { openGiftCardLink } = (getExtension('marivo.digital-wallet') ?? {}) as any;
    const identifier = item.metadata?.identifier;
    if (!identifier || !openGiftCardLink) return;
    try {
      dispatch(openGiftCardLink(identifier));
    } catch {
      console.debug('could not open link');
    }
  };
  // The receipt goes first if an entry qualifies for both. Undefined takes away the arrow as well
  // as the press.
  const open = hasReceipt ? () => openReceipt(item) : isGiftCard ? openGiftCard : undefined;

  // The remaining props come last, so the list can override what is set here, `onPress` included.
  return (
    <RewardCard
      title={item.message}
      titleProps={MESSAGE}
      subtitle={parseBackendDate(item.created).format(getDateFormat().datetimeHHmm)}
      showProgressBar={false}
      additionalContent={
        <>
          {shopName ? <Text style={LINE}>{shopName}</Text> : null}
          {pointsText ? <Text style={LINE}>{pointsText}</Text> : null}
        </>
      }
      right={open ? <PelnaIcon defaultIcon="right-arrow" color={style.touchableIconColor} /> : null}
      onPress={open}
      style={style}
      {...props}
    />
  );
}

/** An entry of the points history. */
export const ActivityItem = memo(connectStyle(ext('ActivityFeedItem'))(ActivityItemView));

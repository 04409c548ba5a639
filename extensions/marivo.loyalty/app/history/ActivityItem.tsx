import { memo } from 'react';
import { RewardCard } from '~/extensions/marivo.core-ui/app/components/RewardCard';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import type { AppAction } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, type Style, Text } from '~/platform/kit';
import type { ListItemProps } from '../configured/uiComponents';
import { ext } from '../const';
import { formatBackendDate } from '../shared/parseBackendDate';
import type { Activity } from '../state/types';
import { getActivityAmount, hasReceipt, openReceiptDetails } from './activities';

/** What the wallet gives, where it is installed. */
interface GiftCards {
  openGiftCardLink?: (identifier: string) => AppAction;
}

interface Props extends ListItemProps<Activity> {
  /** Points for one euro: shows the amounts as money. */
  conversionRatio?: number;
  /** "receipt" makes every row open its receipt. */
  activityKind?: string;
  style: Style;
}

const LINE = { marginTop: 6 };
const MESSAGE = { numberOfLines: 3 };

function ActivityItemView({
  item,
  index: _,
  conversionRatio = 0,
  activityKind = '',
  style,
  ...props
}: Props) {
  const dispatch = useAppDispatch();
  const opensReceipt = hasReceipt(item) || activityKind === 'receipt';
  const isGiftCard = item.activity_code === 'WALLET_TRANSFER' && item.activity_class === 1;
  // Only points of a shop's own pool are the shop's, wherever the member has earned the others.
  const poolName = item.customer_relationship?.shop?.title ?? '';
  const shopName = poolName || item.shop?.title;
  const amount = getActivityAmount(item, { shopName: poolName, conversionRatio });

  const openGiftCard = () => {
    const { openGiftCardLink } = (getExtension('marivo.digital-wallet') ?? {}) as GiftCards;
    const identifier = item.metadata?.identifier;
    if (!identifier || !openGiftCardLink) return;
    try {
      dispatch(openGiftCardLink(identifier));
    } catch {
      console.debug('could not open link');
    }
  };
  const open = opensReceipt
    ? () => openReceiptDetails(item)
    : isGiftCard
      ? openGiftCard
      : undefined;

  return (
    <RewardCard
      title={item.message}
      titleProps={MESSAGE}
      subtitle={formatBackendDate(item.created, getDateFormat().datetimeHHmm)}
      showProgressBar={false}
      additionalContent={
        <>
          {shopName ? <Text style={LINE}>{shopName}</Text> : null}
          {amount ? <Text style={LINE}>{amount}</Text> : null}
        </>
      }
      right={open ? <PelnaIcon defaultIcon="right-arrow" color={style.touchableIconColor} /> : null}
      onPress={open}
      style={style}
      {...props}
    />
  );
}

/** An activity in the lists that settings put together; the points history draws its own rows. */
export const ActivityItem = memo(connectStyle(ext('ActivityFeedItem'))(ActivityItemView));

/*
 * Draws the points history as a timeline inside a configured page, which does the scrolling. The
 * loads are handed to the page's tree and to the hook that reloads when due, and the rows are read
 * from the store. Once the history is initialized, it can be framed by two made-up entries, the
 * current balance at the top and zero at the bottom. Each entry passes through the same row, which
 * works out its points text and arranges message and date around it.
 */
import { useSelector } from 'react-redux';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { useLoadWhenDue } from '~/extensions/marivo.pelnova/app/services/requests/useLoadWhenDue';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, PlainList, type Style, Text, View } from '~/platform/kit';
import { isInitialized } from '~/platform/resource-store';
import { type TreeComponentProps, useTreeLoads } from '../configured/treeComponents';
import { ext } from '../const';
import { formatBackendDate } from '../shared/parseBackendDate';
import { fetchActivityFeed } from '../state/actions';
import { getAllActivities, getPoints } from '../state/selectors';
import type { Activity } from '../state/types';
import { NO_AMOUNT } from './activities';

interface Props extends TreeComponentProps {
  /** Begins with the balance and ends with zero. */
  shouldInjectHeadAndTailElements?: boolean;
  /** Draws the line with the activities' icons. */
  shouldRenderImage?: boolean;
  style: Style;
}

/**
 * Partial, because the head and tail entries have no message, date or class, only an id, a code
 * and a ready text.
 */
interface Entry extends Partial<Activity> {
  activity_code: string;
  pointsText?: string;
}

/**
 * Also picks the icon of both end entries, since the row lowercases the code into
 * activity_head_tail.
 */
const HEAD_TAIL = 'HEAD_TAIL';
/**
 * Hides the line above the first icon and below the last one but keeps its space, so that the
 * icons stay in place.
 */
const TRANSPARENT = { backgroundColor: 'transparent' };
const GROWS = { flex: 1 };

const getKey = ({ uuid, id }: Entry) => String(uuid ?? id);

/**
 * The order of the checks matters: a ready text wins, then an entry that moves no points gives an
 * empty text, and only then are stamps and points told apart. With class 0, pool SC and 3 points,
 * the stamps text gets the prefix + and the count 3.
 */
function getPointsText({ pointsText, activity_class, point_pool_type, points }: Entry): string {
  if (pointsText) return pointsText;
  if (activity_class === NO_AMOUNT) return '';
  // The singular is chosen by the number, everything else is read as text.
  const count: unknown = points === 1 ? points : formatNumberWithLocale(points ?? 0);
  // Every class that gets this far and isn't 0 counts as a debit, a missing one included.
  const isCredit = activity_class === 0;
  if (point_pool_type === 'SC') {
    const prefix = isCredit ? '+' : '-';
    return I18n.t(ext('activityFeed.stamps'), { prefix, count: count as number });
  }
  // Points have one text for each direction, which brings its own sign, whereas the stamps text
  // gets the sign as a prefix.
  const key = isCredit ? 'positivePoints' : 'negativePoints';
  return I18n.t(ext(`activityFeed.${key}`), { count: count as number });
}

interface ItemProps {
  entry: Entry;
  isFirst: boolean;
  isLast: boolean;
  withIcon: boolean;
  style: Style;
}

function TimelineItem({ entry, isFirst, isLast, withIcon, style }: ItemProps) {
  const pointsText = getPointsText(entry);
  // Without a points text the message takes its place beside the date and must grow to fill the
  // line. With one, it goes below.
  const message = entry.message ? (
    <Text numberOfLines={3} style={[style.messageText, !pointsText && GROWS]}>
      {entry.message}
    </Text>
  ) : null;
  return (
    <View style={style.itemContainer}>
      {withIcon ? (
        <View style={style.imageWrapper}>
          <View style={[style.imageSeparator, isFirst && TRANSPARENT]} />
          <PelnaIcon
            iconName={`activity_${String(entry.activity_code).toLowerCase()}`}
            defaultIcon="circle"
            height={style.image?.height}
            style={{ imageIconStyle: style.image, iconStyle: { color: style.image?.tintColor } }}
          />
          <View style={[style.imageSeparator, isLast && TRANSPARENT]} />
        </View>
      ) : null}
      <View style={style.contentWrapper}>
        <View styleName="horizontal v-center">
          {pointsText ? (
            <Text style={[style.pointsText, isFirst && style.highlightedText]}>{pointsText}</Text>
          ) : (
            message
          )}
          {entry.created ? (
            <Text style={style.dateText}>
              {formatBackendDate(entry.created, getDateFormat().date)}
            </Text>
          ) : null}
        </View>
        {pointsText ? message : null}
      </View>
    </View>
  );
}

function ActivityFeedComponentView({
  shouldInjectHeadAndTailElements = true,
  shouldRenderImage = true,
  testID = 'activityFeed',
  componentMounted,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const activities = useSelector(getAllActivities);
  const points = useSelector(getPoints) ?? 0;
  useTreeLoads(componentMounted, [
    { name: 'fetchActivityFeed', func: () => dispatch(fetchActivityFeed()) },
  ]);
  useLoadWhenDue(getAllActivities, () => fetchActivityFeed());
  // Must stay below the hooks, as React needs them in the same order on each render. Until the
  // history is initialized, not even the balance is drawn.
  if (!isInitialized(activities)) return null;

  // The fixed ids serve as list keys. With a balance of 120, the head shows 120 and the tail 0,
  // both formatted for the locale and without a date.
  const limit = (id: string, value: number): Entry => ({
    uuid: id,
    activity_code: HEAD_TAIL,
    pointsText: formatNumberWithLocale(value),
  });
  const entries: Entry[] = shouldInjectHeadAndTailElements
    ? [limit('head_item', points), ...activities, limit('tail_item', 0)]
    : activities;
  return (
    <PlainList
      testID={testID}
      contentContainerStyle={style.container}
      data={entries}
      keyExtractor={getKey}
      renderItem={({ item, index }) => (
        <TimelineItem
          entry={item}
          isFirst={index === 0}
          isLast={index === entries.length - 1}
          withIcon={shouldRenderImage}
          style={style}
        />
      )}
      scrollEnabled={false}
    />
  );
}

/** The member's points history as a timeline. */
export const ActivityFeedComponent = connectStyle(ext('ActivityFeedComponent'))(
  ActivityFeedComponentView,
);

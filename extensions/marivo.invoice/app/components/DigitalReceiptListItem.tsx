/*
 * Draws one row with the date, time and total of a digital purchase, and opens the details screen
 * on a tap. The whole receipt travels along as a route parameter, so the row hands over the very
 * object that it shows.
 */
import dayjs from 'dayjs';
import { getDateFormat } from '~/extensions/marivo.pelnova/app/services/format/dateFormat';
import { formatNumberWithLocale } from '~/extensions/marivo.pelnova/app/services/format/formatNumberWithLocale';
import { NAV_APP_SCREENS_STACK } from '~/extensions/trellik.navigation/app/const';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import { Divider, Icon, resolveVariable, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import type { DigitalReceipt } from '../state/receipts';

/** In large letters the amount finds no room beside the date. */
const DATE_AND_AMOUNT = { flexWrap: 'wrap', columnGap: 15 };

/** One purchase in the list of digital receipts. */
export function DigitalReceiptListItem({ item, index }: { item: DigitalReceipt; index: number }) {
  const { date, time } = getDateFormat();
  // Called without a date, dayjs takes the current time. A receipt without `created` therefore
  // gets empty texts, not today's date.
  const format = (form: string) => (item.created ? dayjs(item.created).format(form) : '');
  const openDetails = () =>
    NavigationStacks.openStack(
      NAV_APP_SCREENS_STACK,
      { receipt: item },
      ext('ReceiptDetailsScreen'),
    );

  // The divider belongs to the row below it, so the first row has none: three rows show two lines.
  // The automatic left margin pushes the total to the right edge, also when it has wrapped below
  // the date.
  return (
    <>
      {index > 0 && <Divider styleName="line md-gutter-horizontal" />}
      <Touchable onPress={openDetails} styleName="horizontal v-center md-gutter">
        <Icon name="receipt-outline" color={resolveVariable('featuredColor')} />
        <View styleName="flexible horizontal v-center md-gutter-left" style={DATE_AND_AMOUNT}>
          <View>
            <Text>{format(date)}</Text>
            <Text style={{ fontSize: 0.8 * resolveVariable('text.fontSize'), opacity: 0.8 }}>
              {format(time)}
            </Text>
          </View>
          <Text styleName="bold" style={{ marginLeft: 'auto' }}>
            {formatNumberWithLocale(item.total, { showDecimalPart: true, isCurrencyFormat: true })}
          </Text>
        </View>
      </Touchable>
    </>
  );
}

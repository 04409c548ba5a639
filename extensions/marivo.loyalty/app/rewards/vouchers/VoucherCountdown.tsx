/*
 * Shows the time left as days and hours above a clock of minutes and seconds; splitCountdown does
 * the arithmetic and the parent passes new seconds.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Heading, type Style, Text } from '~/platform/kit';
import { ext } from '../../const';
import { splitCountdown } from './useVoucherCountdown';

/** How long a voucher can still be shown. */
export function VoucherCountdown({ seconds, style }: { seconds: number; style: Style }) {
  const { days, hours, clock } = splitCountdown(seconds);
  const long = [
    I18n.t(ext('countingDays'), { count: days }),
    I18n.t(ext('countingHours'), { count: hours }),
  ];
  // 90 seconds show only 01:30, as days + hours is 0; 86399 show 23 hours above 59:59.
  return (
    <>
      <Text style={style.modalText}>{I18n.t(ext('validVoucherTillText'))}</Text>
      {days + hours > 0 && (
        <Text style={style.modalTextCountDown}>{long.filter(Boolean).join('  ')}</Text>
      )}
      <Heading style={[style.modalTextCountDown, style.clock]} testID="voucher.countdown">
        {clock}
      </Heading>
    </>
  );
}

/*
 * Loads the expiring points each time the screen opens and shows the bookings with their days, or
 * a text saying that nothing expires. A failed load raises an alert and leaves a retry in place of
 * the content.
 */
import { useState } from 'react';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Alert,
  Heading,
  hasLargeText,
  Screen,
  ScrollView,
  Spinner,
  Text,
  useOnOpen,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from '../shared/errorTexts';
import { ListFailure } from '../shared/ListFailure';
import { type ExpiringPoints, fetchExpiringPoints } from './fetchExpiringPoints';

const text = textsOf(ext('expiringPoints'));

/** As the backend's calendar has it, wherever the member is. */
function formatDay(date: string) {
  // Local getters would turn 2026-12-31T00:00:00Z into the 30th west of Greenwich. The UTC ones
  // give 31.12.2026, with 1 added because months count from zero. Days and months aren't padded,
  // so January 5 reads 5.1.
  const day = new Date(date);
  return [day.getUTCDate(), day.getUTCMonth() + 1, day.getUTCFullYear()].join('.');
}

const Bookings = ({ activities, sum }: ExpiringPoints) => (
  <ScrollView>
    <View styleName="lg-gutter">
      <Heading styleName="sm-gutter-bottom">{text('expireScreenHeader1')}</Heading>
      <Text styleName="md-gutter-bottom">{text('expireScreenText1', { points: sum })}</Text>
      {activities.map(({ uuid, remaining_points, expiration_date }) => (
        <View
          key={uuid}
          styleName={`${hasLargeText() ? 'vertical' : 'horizontal'} space-between sm-gutter-vertical`}
        >
          <Text styleName="bold">
            {text('expireScreenDetailsPoints', { points: remaining_points })}
          </Text>
          <Text>{text('expireScreenDetailsDate', { date: formatDay(expiration_date) })}</Text>
        </View>
      ))}
    </View>
  </ScrollView>
);

const NothingExpires = () => (
  <View styleName="lg-gutter">
    <Heading styleName="sm-gutter-bottom">{text('expireScreenHeader2')}</Heading>
    <Text>{text('expireScreenText2')}</Text>
  </View>
);

function PointExpirationScreenView() {
  // Undefined means that no load has succeeded yet, which draw shows as the spinner.
  const [expiring, setExpiring] = useState<ExpiringPoints>();
  const [hasFailed, setHasFailed] = useState(false);

  const load = async () => {
    // Clears an earlier failure first, so that a retry replaces the failure view with the spinner.
    setHasFailed(false);
    try {
      setExpiring(await fetchExpiringPoints());
    } catch (error) {
      setHasFailed(true);
      Alert.alert(getErrorTitle(error, errorTitles), getErrorMessage(error, errorMessages));
    }
  };
  useOnOpen(() => {
    // Needs no await or catch, as load handles its own errors.
    load();
  });

  // The failure comes first, since it also leaves expiring unset on a first load and would
  // otherwise look like endless loading. A sum of zero or none at all counts as nothing expiring.
  const draw = () => {
    if (hasFailed) return <ListFailure onRetry={load} />;
    if (!expiring) return <Spinner styleName="xl-gutter-top" />;
    return expiring.sum ? <Bookings {...expiring} /> : <NothingExpires />;
  };
  return <Screen>{draw()}</Screen>;
}

/** The points that expire soon. */
export const PointExpirationScreen = loginRequired(PointExpirationScreenView);

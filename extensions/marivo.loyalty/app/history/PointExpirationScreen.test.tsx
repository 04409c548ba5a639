/*
 * Renders the guarded expiration screen against a faked backend answer and checks that the day of
 * a booking reaches the member.
 */
import { render, screen } from '@testing-library/react-native';
import { IsGuarded } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { createAppStore } from '../testing/createAppStore';
import { de } from '../translations/de';
import { PointExpirationScreen } from './PointExpirationScreen';

test('a member reads how many points expire on which day', async () => {
  const booking = { uuid: 'a', remaining_points: 30, expiration_date: '2026-12-31T00:00:00Z' };
  // Replaced before rendering, because the screen starts its request as soon as it opens.
  globalThis.fetch = async () => Response.json({ sum: 30, activities: [booking] });
  const store = createAppStore({ token: 'a', appSettings: { client: '7' } });
  I18n.store({ de });
  const screenOfMember = (
    <IsGuarded value={true}>
      <PointExpirationScreen />
    </IsGuarded>
  );
  // The first render has only the spinner, hence the wait for the date below.
  render(screenOfMember, { wrapper: withStore(store) });
  expect(await screen.findByText(/31\.12\.2026/)).toBeTruthy();
});

/*
 * Puts 500 entries straight into the store and renders the timeline inside a scrolling page, to
 * show that it stays virtualized there although its own scrolling is off.
 */
import { render, screen } from '@testing-library/react-native';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { ScrollView } from '~/platform/kit';
import { loaded } from '~/platform/resource-store';
import { ACTIVITY_FEED_SCHEMA } from '../schemas';
import { createAppStore } from '../testing/createAppStore';
import { ActivityFeedComponent } from './ActivityFeedComponent';

test('the timeline of a page draws only the part of a long history that is in reach', () => {
  const store = createAppStore();
  const data = Array.from({ length: 500 }, (_, index) => ({
    type: ACTIVITY_FEED_SCHEMA,
    id: String(index),
    attributes: { message: `Einkauf ${index}`, activity_code: 'PURCHASE' },
  }));
  store.dispatch(loaded({ data }, ACTIVITY_FEED_SCHEMA));
  render(
    <ScrollView>
      <ActivityFeedComponent />
    </ScrollView>,
    { wrapper: withStore(store) },
  );
  const rows = screen.getAllByText(/^Einkauf \d+$/);
  expect(rows[0]).toHaveTextContent('Einkauf 0');
  // The bound leaves room for the list's choice of how many rows to draw ahead, but fails if all
  // 500 are drawn.
  expect(rows.length).toBeLessThan(100);
});

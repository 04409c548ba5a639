/*
 * Picks a grade from the menu and expects the menu to show it, both for a client with a scale of
 * its own and for one whose empty list brings up the built-in grades.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { RatingInlineView } from './RatingInlineView';

const OWN = [{ value: 3, title: 'Himmlisch' }];

test.each([
  ['its own', OWN, 'Himmlisch'],
  ['an emptied list of', [], 'Sehr gut'],
])('a client with %s grades lets members rate', (_case, rating_scale, grade) => {
  const store = createAppStore({ settings: { 'user-ratings': { rating_scale } } });
  render(<RatingInlineView />, { wrapper: withStore(store) });
  // The menu stands above the send button, so it is the first button found.
  const [menu] = screen.getAllByRole('button');
  fireEvent.press(menu);
  fireEvent.press(screen.getByText(grade));
  expect(within(menu).getByText(grade)).toBeTruthy();
});

/*
 * Takes a feed screen through a failed load and checks that redrawing sends no further request,
 * while a press on the button does. The data are empty lists that carry a status and no items.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { copyStatus, type LoadStatus } from '~/platform/resource-store';
import { RssListScreen } from './RssListScreen';

/**
 * `fetchData` reads `schema` and `tag` from the state, so a subclass has to set them.
 */
class Feed extends RssListScreen {
  override state = { schema: 'acme.feed', tag: 'all' };
}

const feed = (status: Partial<LoadStatus>) =>
  copyStatus({ validation: 'invalid', busy: false, error: false, ...status }, []);

test('a feed that has failed is asked for again by the member only', () => {
  jest.useFakeTimers();
  const loadFeed = jest.fn(() => Promise.resolve());
  const props = { loadFeed, loadNextFeedPage: jest.fn(), next: jest.fn(), shortcutId: '1' };
  const draw = (data: never[]) => <Feed {...props} feedUrl="https://feed.example" data={data} />;
  const { rerender } = render(draw(feed({ validation: 'none' })));
  rerender(draw(feed({ busy: true })));
  rerender(draw(feed({ error: true })));
  // With the clock a minute on, the age of the failure must not cause a request either.
  jest.setSystemTime(Date.now() + 60_000);
  rerender(draw(feed({ error: true })));
  expect(loadFeed).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button'));
  expect(loadFeed).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});

/*
 * Renders the picker with a real store and a faked fetch, switches the query parameters and checks
 * the list, the press and the number of requests.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import { answer } from '~/platform/http/testing/answer';
import { ext, PLACES_OVERVIEW_SCHEMA } from '../const';
import { appDidMount } from '../lifecycle';
import { reducer } from '../state/reducer';
import { LocationPicker } from './LocationPicker';

test('the list shows the places that were asked for, and a press gives the place', async () => {
  // Answers with one shop named after the requested category, so the text on screen tells which
  // request it came from.
  const send = jest.fn(async (address: string) => {
    const id = new URL(address).searchParams.get('category') ?? '';
    const data = [{ type: PLACES_OVERVIEW_SCHEMA, id, attributes: { id, name: `Shop ${id}` } }];
    return answer({ data });
  });
  globalThis.fetch = send as never;
  const store = createAppStore({ extensions: { [ext()]: { reducer } } });
  appDidMount({ getExtensions: () => ({}) } as never);
  const onPress = jest.fn();
  const pick = (category: string) => (
    <LocationPicker queryParams={{ category }} onPress={onPress} />
  );

  render(pick('7'), { wrapper: withStore(store) });
  expect(await screen.findByText('Shop 7')).toBeTruthy();
  screen.rerender(pick('8'));
  fireEvent.press(await screen.findByText('Shop 8'));
  expect(screen.queryByText('Shop 7')).toBeNull();
  expect(onPress).toHaveBeenCalledWith(expect.objectContaining({ id: '8' }));
  // One request for each category: the renders caused by arriving data must not load again,
  // although the effect runs anew when the parameters change.
  expect(send).toHaveBeenCalledTimes(2);
});

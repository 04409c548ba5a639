/*
 * Checks that two maps over one store keep results of their own. Two `useClusters` hooks are
 * mounted one after the other at different positions, and the stubbed `fetch` answers according to
 * the longitude it is asked for.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { withStore } from '~/extensions/trellik.state/app/testing/withStore';
import type { Position } from '~/platform/device/position';
import { answer } from '~/platform/http/testing/answer';
import { ext, PLACES_OVERVIEW_SCHEMA } from '../../const';
import { appDidMount } from '../../lifecycle';
import { reducer } from '../../state/reducer';
import { useClusters } from './useMapPlaces';

const at = (latitude: number, longitude: number) =>
  ({ coords: { latitude, longitude } }) as Position;

test('a map keeps its groups while another one shows a part of the world elsewhere', async () => {
  globalThis.fetch = jest.fn(async (address: string) => {
    // Digs the first number out of the nested coordinates. The map at 14.3 has to give a value
    // below 15, the one at 16.4 a value of 15 or more.
    const [[[west]]] = JSON.parse(new URL(address).searchParams.get('coordinates')!);
    const id = west < 15 ? 'linz' : 'wien';
    const location = { coordinates: [west + 0.25, 48.2] };
    const attributes = { id, name: id, address: { location } };
    return answer({ data: [{ type: PLACES_OVERVIEW_SCHEMA, id, attributes }] });
  }) as never;
  // The reducer and the endpoints have to be in place before the first hook mounts, as mounting
  // already loads.
  const store = createAppStore({ extensions: { [ext()]: { reducer } } });
  appDidMount({ getExtensions: () => ({}) } as never);
  const open = (currentLocation: Position) =>
    renderHook(() => useClusters({ currentLocation }), { wrapper: withStore(store) }).result;
  const shown = (map: ReturnType<typeof open>) => map.current.overview.map(({ id }) => id);

  const below = open(at(48.3, 14.3));
  await waitFor(() => expect(shown(below)).toEqual(['linz']));
  const above = open(at(48.2, 16.4));
  await waitFor(() => expect(shown(above)).toEqual(['wien']));
  // The second map has by now stored its own position; the first must still read under its own
  // key.
  expect(shown(below)).toEqual(['linz']);
});

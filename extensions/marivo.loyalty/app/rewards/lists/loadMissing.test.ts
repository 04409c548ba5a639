/*
 * Counts the requests that loadMissing causes when two lists ask at the same moment, first with a
 * failing answer and then with good ones.
 */
import { fetchBounties } from '../../state/actions';
import { getBounties } from '../../state/selectors';
import { createTestStore } from '../../testing/createTestStore';
import { loadMissing } from './loadMissing';

test('two lists of the same rewards load them once, and again only after a failure', async () => {
  // Read anew for each answer, so changing it later decides how the next request ends.
  let status = 500;
  const { dispatch, requests } = createTestStore(() => ({ status, body: { in_shop: [] } }));
  const showLists = async () => {
    dispatch(loadMissing(getBounties, fetchBounties));
    dispatch(loadMissing(getBounties, fetchBounties));
    await new Promise((resolve) => setTimeout(resolve, 20));
  };
  await showLists();
  expect(requests).toHaveLength(1);
  status = 200;
  await showLists();
  expect(requests).toHaveLength(2);
  // The good answer held no rewards, but it still counts as loaded.
  await showLists();
  expect(requests).toHaveLength(2);
});

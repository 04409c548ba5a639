/*
 * Sets or removes the reward that the member saves for. Both directions go through one shared
 * function, which places the order, can look up the outcome in freshly loaded favourites, and
 * tells the result. A direct answer counts as success only when it carries the expected id. After
 * a success the favourites are loaded again, so that the store follows the change.
 */
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { type Reply, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { fetchFavouriteRewards } from '../../state/actions';
import { getFavouriteRewards } from '../../state/selectors';
import type { Bounty, FavouriteReward } from '../../state/types';

const PATH = '/clients/{clientId}/favourite-rewards/';

/**
 * Ids are compared as strings, so 7 and '7' match. An entry whose reward is gone doesn't count.
 */
export const isFavourite = (favourites: FavouriteReward[], reward: Bounty) =>
  favourites.some(({ bounty }) => bounty && String(bounty.id) === String(reward.id));

/**
 * The second argument is the beginning of two text keys: 'bountySavedSuccess' leads to
 * bountySavedSuccessTitle and bountySavedSuccessMessage. Both outcomes share the button's text.
 */
function showOutcome(isDone: boolean, texts: string) {
  if (!isDone) {
    Alert.alert(
      I18n.t(ext('errorTitles.unexpectedError')),
      I18n.t(ext('errorMessages.unexpectedError')),
    );
    return;
  }
  const key = (name: string) => ext(`bountyDetailsScreen.${name}`);
  Alert.alert(I18n.t(key(`${texts}Title`)), I18n.t(key(`${texts}Message`)), [
    { text: I18n.t(key('bountySavedSuccessButton')) },
  ]);
}

/**
 * isWanted is the state that should hold afterwards: true for saved, false for removed. It is part
 * of the order's key, so saving and removing the same reward are different orders.
 */
const change =
  (
    reward: Bounty,
    isWanted: boolean,
    send: () => Promise<Reply<FavouriteReward>>,
    isConfirmed: (answer: FavouriteReward) => boolean,
  ) =>
  async (dispatch: AppDispatch, getState: () => object) => {
    const placed = await placeOrder<FavouriteReward | 'found'>({
      key: `favourite ${reward.id} ${isWanted}`,
      send,
      async find() {
        await dispatch(fetchFavouriteRewards());
        // Read after the fetch, so it shows the new state. For a removal, isWanted is false, and a
        // reward that is no longer listed gives false === false and thus 'found'.
        const isSaved = isFavourite(getFavouriteRewards(getState()), reward);
        return isSaved === isWanted ? 'found' : undefined;
      },
    });
    // Returns before showOutcome, which would call an order failed although it may have gone
    // through.
    if (placed.verdict === 'unknown') {
      showUnknown(placed.wait, { lookAt: 'nothing' });
      return;
    }
    // Any other verdict leaves the answer undefined and ends in the error message, as does an
    // answer with the wrong id.
    const answer = placed.verdict === 'done' ? placed.answer : undefined;
    const isDone = answer === 'found' || (answer !== undefined && isConfirmed(answer));
    if (isDone) dispatch(fetchFavouriteRewards());
    showOutcome(isDone, isWanted ? 'bountySavedSuccess' : 'savedBountyRemovedSuccess');
  };

/** Makes the reward the one that the member saves points for. */
export const saveForReward = (reward: Bounty) =>
  change(
    reward,
    true,
    () => sendOrder(PATH, { body: { reward: reward.id } }),
    (answer) => String(answer.reward) === String(reward.id),
  );

export const stopSavingForReward =
  (reward: Bounty) => async (dispatch: AppDispatch, getState: () => object) => {
    // The backend addresses the favourite entry, not the reward. If entry 12 stands for reward 7,
    // the path carries 12 and the answer has to carry the id 12, too.
    const entry = getFavouriteRewards(getState()).find(
      (favourite) => String(favourite.reward) === String(reward.id),
    );
    const id = entry?.id ?? '';
    await dispatch(
      change(
        reward,
        false,
        () => sendOrder(`${PATH}{id}/deactivate/`, { method: 'PATCH', params: { id } }),
        (answer) => String(answer.id) === String(id),
      ),
    );
  };

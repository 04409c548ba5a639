import { askBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { fetchFavouriteRewards } from '../../state/actions';
import { getFavouriteRewards } from '../../state/selectors';
import type { Bounty, FavouriteReward } from '../../state/types';

const PATH = '/clients/{clientId}/favourite-rewards/';

export const isFavourite = (favourites: FavouriteReward[], reward: Bounty) =>
  favourites.some(({ bounty }) => bounty && String(bounty.id) === String(reward.id));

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

const change =
  (
    send: () => Promise<FavouriteReward>,
    isConfirmed: (answer: FavouriteReward) => boolean,
    texts: string,
  ) =>
  async (dispatch: AppDispatch) => {
    let isDone = false;
    try {
      isDone = isConfirmed(await send());
    } catch {
      console.debug('The favourite reward could not be changed');
    }
    if (isDone) dispatch(fetchFavouriteRewards());
    showOutcome(isDone, texts);
  };

/** Makes the reward the one that the member saves points for. */
export const saveForReward = ({ id }: Bounty) =>
  change(
    () => askBackend(PATH, { method: 'POST', body: { reward: id } }),
    (answer) => String(answer.reward) === String(id),
    'bountySavedSuccess',
  );

export const stopSavingForReward =
  (reward: Bounty) => async (dispatch: AppDispatch, getState: () => object) => {
    const entry = getFavouriteRewards(getState()).find(
      (favourite) => String(favourite.reward) === String(reward.id),
    );
    const id = entry?.id ?? '';
    await dispatch(
      change(
        () => askBackend(`${PATH}{id}/deactivate/`, { method: 'PATCH', params: { id } }),
        (answer) => String(answer.id) === String(id),
        'savedBountyRemovedSuccess',
      ),
    );
  };

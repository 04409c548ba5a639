import { askBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { fetchBounties, setAllBounties } from '../../state/actions';
import type { Bounty, BountyList, PromoRecord } from '../../state/types';

interface Answer {
  success?: boolean;
  code?: string;
  activated_bounty?: PromoRecord;
  bounties?: BountyList;
}

const showError = (message: string) => Alert.alert('Fehler', message);

function showSuccess(bountyName: string) {
  const key = (name: string) => ext(`bountyDetailsScreen.bountyActivatedSuccess${name}`);
  const button = { text: 'Ok', onPress: goBack };
  Alert.alert(I18n.t(key('Title')), I18n.t(key('Message'), { bountyName }), [button], {
    cancelable: false,
  });
}

/** Activates a reward and tells the outcome; gives the record of one that brings promo codes. */
export const activateReward =
  (reward: Bounty) =>
  async (dispatch: AppDispatch): Promise<PromoRecord | undefined> => {
    const body = { bounty_id: reward.id };
    try {
      const answer: Answer = await askBackend('/clients/{clientId}/bounties/activate/', {
        method: 'POST',
        body,
      });
      if (!answer.success) {
        showError(
          answer.code === 'BOUNTY_NOT_ACTIVATED'
            ? 'Die Prämie kann leider nicht aktiviert werden.'
            : 'Die Prämie ist leider nicht gültig.',
        );
        return undefined;
      }
      dispatch(answer.bounties ? setAllBounties(answer.bounties) : fetchBounties());
      const record = answer.activated_bounty;
      if (record && 'activated_promo_codes' in record) return record;
      showSuccess(reward.name);
    } catch {
      console.debug('The reward could not be activated');
      showError('Es ist ein Fehler aufgetreten.');
    }
    return undefined;
  };

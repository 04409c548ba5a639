import {
  askBackend,
  type Outcome,
} from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { ANSWER_TIMEOUT } from '~/extensions/marivo.pelnova/app/services/requests/sendOnce';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { fetchActivatedPromoBounties, setAllBounties } from '../../state/actions';
import { getActivatedPromoBounties } from '../../state/selectors';
import type { Bounty, BountyList, PromoRecord } from '../../state/types';
import { reloadAfterSpending } from '../reloadAfterSpending';
import { inTime, reloadReward } from '../reloadReward';
import { rewardTypes } from '../rewardRecord';
import { showPaidReward } from '../vouchers/paidReward';
import { findPromoRecord } from '../vouchers/promoRecord';

interface Answer extends Outcome {
  activated_bounty?: PromoRecord;
  bounties?: BountyList;
}

interface OnSeen {
  /** Called when the member has closed the promo codes of that record. */
  codes: (recordId: string) => void;
  /** Called when the member has read that the reward can be redeemed now. */
  message: () => void;
}

const showError = (message: string) => Alert.alert('Fehler', message);

function showSuccess(bountyName: string, onPress: () => void) {
  const key = (name: string) => ext(`bountyDetailsScreen.bountyActivatedSuccess${name}`);
  const button = { text: 'Ok', onPress };
  Alert.alert(I18n.t(key('Title')), I18n.t(key('Message'), { bountyName }), [button], {
    cancelable: false,
  });
}

/** What has become of an activation without an answer, told as one. */
const findAnswer =
  (reward: Bounty) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Answer> => {
    const { is_activated: success } = (await dispatch(reloadReward(reward))) ?? {};
    if (!success) throw new Error('Not activated');
    if (reward.reward_type !== rewardTypes.PROMO_CODE) return { success };
    await inTime(dispatch(fetchActivatedPromoBounties()));
    const record = findPromoRecord(getActivatedPromoBounties(getState()), reward);
    return { success, activated_bounty: record };
  };

/** Activates a reward and tells the outcome, wherever the member is by then; never rejects. */
export const activateReward =
  (reward: Bounty, onSeen: OnSeen) =>
  async (dispatch: AppDispatch): Promise<void> => {
    try {
      const answer = await askBackend<Answer>('/clients/{clientId}/bounties/activate/', {
        method: 'POST',
        body: { bounty_id: reward.id },
        timeoutMs: ANSWER_TIMEOUT,
      }).catch(() => dispatch(findAnswer(reward)));
      if (!answer.success) {
        showError(
          answer.code === 'BOUNTY_NOT_ACTIVATED'
            ? 'Die Prämie kann leider nicht aktiviert werden.'
            : 'Die Prämie ist leider nicht gültig.',
        );
        return;
      }
      if (answer.bounties) dispatch(setAllBounties(answer.bounties));
      dispatch(reloadAfterSpending(reward));
      const codes = answer.activated_bounty;
      if (codes && 'activated_promo_codes' in codes) {
        const onClose = () => onSeen.codes(codes.id ?? '');
        dispatch(showPaidReward({ reward, codes, onClose }));
      } else showSuccess(reward.name, onSeen.message);
    } catch {
      console.debug('The reward could not be activated');
      showError('Es ist ein Fehler aufgetreten.');
    }
  };

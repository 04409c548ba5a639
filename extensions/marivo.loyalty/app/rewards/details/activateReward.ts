/*
 * Activates a reward on the backend and tells the member how it went. placeOrder receives the
 * request, a way to look up the outcome and a handler for a late answer. The lookup builds an
 * answer in the backend's shape, so showActivated can treat a direct, a late and a found answer
 * alike. That step refreshes the store and shows either the promo codes or a message, and onSeen
 * is called once the member has closed it.
 */
import type { Outcome } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { isSuccess, sendOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { fetchActivatedPromoBounties, setAllBounties } from '../../state/actions';
import { getActivatedPromoBounties } from '../../state/selectors';
import type { Bounty, BountyList, PromoRecord } from '../../state/types';
import { reloadAfterSpending } from '../reloadAfterSpending';
import { reloadReward } from '../reloadReward';
import { rewardTypes } from '../rewardRecord';
import { showPaidReward } from '../vouchers/paidReward';
import { findPromoRecord } from '../vouchers/promoRecord';

/**
 * Both fields may be missing: an answer from findAnswer has no list of rewards, and has a record
 * only for promo codes.
 */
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

/**
 * As the alert can't be cancelled, Android's back button doesn't close it and the button remains
 * the way out, so onPress isn't skipped.
 */
function showSuccess(bountyName: string, onPress: () => void) {
  const key = (name: string) => ext(`bountyDetailsScreen.bountyActivatedSuccess${name}`);
  const button = { text: 'Ok', onPress };
  Alert.alert(I18n.t(key('Title')), I18n.t(key('Message'), { bountyName }), [button], {
    cancelable: false,
  });
}

/** What the backend knows of an activation, told as its answer would have. */
const findAnswer =
  (reward: Bounty) =>
  async (dispatch: AppDispatch, getState: () => object): Promise<Answer | undefined | null> => {
    // The passed reward still shows the state before the order, the reloaded one the state after
    // it. Not activated now gives undefined; activated now but not before proves success;
    // activated both times proves nothing and gives null.
    const { is_activated: success } = (await dispatch(reloadReward(reward))) ?? {};
    if (!success) return undefined;
    // It may be activated again, which doesn't show.
    if (reward.is_activated) return null;
    if (reward.reward_type !== rewardTypes.PROMO_CODE) return { success };
    try {
      await dispatch(fetchActivatedPromoBounties());
    } catch {
      // The reward's screen leads to the codes, too.
      return { success };
    }
    // The state has to be read after the fetch, or the new record would be missing. When no record
    // is found, showActivated falls back to the plain message.
    const record = findPromoRecord(getActivatedPromoBounties(getState()), reward);
    return { success, activated_bounty: record };
  };

const showActivated =
  (reward: Bounty, { bounties, activated_bounty: codes }: Answer, onSeen: OnSeen) =>
  (dispatch: AppDispatch) => {
    // A list that came with the answer goes into the store at once, ahead of the reload.
    if (bounties) dispatch(setAllBounties(bounties));
    dispatch(reloadAfterSpending(reward));
    // A record without the codes themselves has nothing to show, so it leads to the message, too.
    if (codes && 'activated_promo_codes' in codes) {
      const onClose = () => onSeen.codes(codes.id ?? '');
      dispatch(showPaidReward({ reward, codes, onClose }));
    } else showSuccess(reward.name, onSeen.message);
  };

/** Activates a reward and tells the outcome, wherever the member is by then; never rejects. */
export const activateReward =
  (reward: Bounty, onSeen: OnSeen) =>
  async (dispatch: AppDispatch): Promise<void> => {
    // The key carries the reward's id, so activations of different rewards count as different
    // orders.
    const placed = await placeOrder<Answer>({
      key: `activation ${reward.id}`,
      send: () =>
        sendOrder(
          '/clients/{clientId}/bounties/activate/',
          { body: { bounty_id: reward.id } },
          isSuccess,
        ),
      find: () => dispatch(findAnswer(reward)),
      onLate: (answer) => answer && dispatch(showActivated(reward, answer, onSeen)),
    });
    // Ends here when the outcome has been told already, so that the member doesn't get a second
    // message.
    if (placed.isTold) return;
    // A refusal is handled in two steps: the data is reloaded here, and the last two branches
    // below choose the message. The code BOUNTY_NOT_ACTIVATED has a text of its own; any other
    // code gets the one about an invalid reward.
    if (placed.verdict === 'refused') dispatch(reloadAfterSpending(reward));
    if (placed.verdict === 'done') dispatch(showActivated(reward, placed.answer, onSeen));
    else if (placed.verdict === 'unknown') showUnknown(placed.wait);
    else if (placed.verdict !== 'refused') showError('Es ist ein Fehler aufgetreten.');
    else if (placed.code === 'BOUNTY_NOT_ACTIVATED') {
      showError('Die Prämie kann leider nicht aktiviert werden.');
    } else showError('Die Prämie ist leider nicht gültig.');
  };

/*
 * Switches the activation of a reward on or off and resolves to whether that worked. The change is
 * wrapped as an order with one function that sends it and one that looks up whether it has already
 * taken effect; the order then waits in the queue shared by all activations. Its verdict decides
 * what the member sees, and the promise resolves in every one of those cases, so callers read the
 * boolean and need no catch for a failed order.
 */
import { placeOrder } from '~/extensions/marivo.pelnova/app/services/requests/placeOrder';
import { dispatchOrder } from '~/extensions/marivo.pelnova/app/services/requests/sendOrder';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { fetchFilteredBounties, updateFilteredBounties } from '../../state/actions';
import type { Bounty } from '../../state/types';
import { reloadAfterSpending } from '../reloadAfterSpending';
import { reloadReward } from '../reloadReward';
import { runViaPriorityQueue } from './runViaPriorityQueue';

interface Answer {
  data?: { attributes?: Partial<Bounty> };
}

const placeChange = (reward: Bounty, is_activated: boolean) => (dispatch: AppDispatch) =>
  placeOrder<Answer>({
    key: `activation ${reward.id} ${is_activated}`,
    send: () => dispatchOrder(() => dispatch(updateFilteredBounties(reward.id, { is_activated }))),
    // Compares the reloaded reward with the wanted state. Boolean lets attributes without the flag
    // count as not activated, so undefined is returned only when the two states differ.
    async find() {
      const attributes = await dispatch(reloadReward(reward));
      if (Boolean(attributes?.is_activated) !== is_activated) return undefined;
      // The button shows the reward of the filtered lists.
      await dispatch(fetchFilteredBounties());
      return { data: { attributes } };
    },
  });

/** Sends the change when its turn has come, and tells whether the backend has taken it. */
export const setRewardActivation =
  (reward: Bounty, is_activated: boolean) => (dispatch: AppDispatch) =>
    new Promise<boolean>((resolve) => {
      runViaPriorityQueue({
        job: () => dispatch(placeChange(reward, is_activated)),
        notifier(outcome) {
          // A job that threw leaves placed undefined. It then has no verdict and ends in the error
          // alert below.
          const placed = outcome.success ? outcome.data : undefined;
          const answer = placed?.verdict === 'done' ? placed.answer : undefined;
          // Compared as strings, so 7 and "7" match. A "done" answer that carries no id, or
          // another one, counts as failed.
          const isDone = String(answer?.data?.attributes?.id) === String(reward.id);
          // A refusal reloads and still goes on to the alert, because isDone is false. An unknown
          // outcome gets its own message instead of the alert, as the change may have been made.
          if (placed?.verdict === 'refused') dispatch(reloadAfterSpending(reward));
          if (placed?.verdict === 'unknown') showUnknown(placed.wait);
          else if (!isDone) {
            const error = is_activated ? 'fetchActivation' : 'fetchDeactivation';
            Alert.alert(
              I18n.t(ext('couponReward.errors.title')),
              I18n.t(ext(`couponReward.errors.${error}`)),
            );
          }
          resolve(isDone);
        },
      });
    });

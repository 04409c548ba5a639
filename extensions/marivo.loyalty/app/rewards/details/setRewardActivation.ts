import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { updateFilteredBounties } from '../../state/actions';
import type { Bounty } from '../../state/types';
import { runViaPriorityQueue } from './runViaPriorityQueue';

interface Answer {
  payload?: { data?: { attributes?: Partial<Bounty> } };
  meta?: { response?: { status: number } };
}

const isConfirmed = (answer: Answer | undefined, rewardId: string) => {
  const status = answer?.meta?.response?.status ?? 0;
  const id = answer?.payload?.data?.attributes?.id;
  return String(id) === String(rewardId) && status >= 200 && status < 300;
};

/** Sends the change when its turn has come, and tells whether the backend has taken it. */
export const setRewardActivation =
  (rewardId: string, is_activated: boolean) => (dispatch: AppDispatch) =>
    new Promise<boolean>((resolve) => {
      runViaPriorityQueue<Answer>({
        job: () => dispatch(updateFilteredBounties(rewardId, { is_activated })),
        notifier(outcome) {
          const isDone = outcome.success && isConfirmed(outcome.data, rewardId);
          if (!isDone) {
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

import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Alert } from '~/platform/kit';
import { ext } from '../../const';
import { updateFilteredBounties } from '../../state/actions';
import { runViaPriorityQueue } from './runViaPriorityQueue';

const isConfirmed = (answer: any, rewardId: string) => {
  const { status } = answer?.meta?.response ?? {};
  const id = answer?.payload?.data?.attributes?.id;
  return String(id) === String(rewardId) && status >= 200 && status < 300;
};

/** Sends the change when its turn has come, and tells whether the backend has taken it. */
export const setRewardActivation =
  (rewardId: string, is_activated: boolean) => (dispatch: (action: unknown) => Promise<unknown>) =>
    new Promise<boolean>((resolve) => {
      runViaPriorityQueue({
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

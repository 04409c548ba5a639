import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getAppSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { getPaidReward } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { getActiveVoucher, getVoucherLength } from './voucher';

/**
 * Whether a voucher of the reward is running. Asked for at each return too: the member may come
 * back from the redemption, and a second one would take the place of the first.
 */
export function useRunningVoucher({ id }: Bounty, navigation: Navigation) {
  const length = getVoucherLength(useSelector(getAppSettings));
  const [isRunning, setIsRunning] = useState(false);
  const onShow = useSelector(getPaidReward);
  const memberId = useSelector(getUser)?.id;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a voucher on show may just have been ended, and each member has their own
  useEffect(() => {
    const check = () =>
      getActiveVoucher({ id }, length).then(
        ({ remainingSeconds }) => setIsRunning(remainingSeconds > 0),
        () => setIsRunning(false),
      );
    check();
    return navigation.addListener('focus', check);
  }, [id, length, navigation, onShow, memberId]);
  return isRunning;
}

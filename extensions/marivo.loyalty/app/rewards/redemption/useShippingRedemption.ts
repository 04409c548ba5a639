/*
 * Holds the state of the screen for rewards that are shipped or granted at once, and runs the
 * redemption. Options, address and the reward's own form feed into canRedeem and isFormValid,
 * which redeem consults before it builds an order for redeemReward. An invalid form interrupts
 * this by opening the form, and its confirm starts the same redeem again. The screen settings
 * decide whether the address is typed here or taken from the account.
 */
import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  getCustomUserFields,
  getUser,
  selectScreenConfig,
} from '~/extensions/marivo.auth/app/state/selectors';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { askForReviewAfterRedemption } from '../../collecting/askForReview';
import { ext } from '../../const';
import { getPoints } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { rewardList } from '../rewardList';
import { getAddressData, getTypedAddress } from './deliveryAddress';
import { goBackToFirst } from './goBackToFirst';
import type { Order } from './order';
import { redeemReward } from './redeemReward';
import { type FormValues, isFormValid } from './rewardForm';
import { useRewardOptions } from './useRewardOptions';

const REQUIRED_FIELDS = ['city', 'city_code', 'street'];

interface ScreenSettings {
  /** False takes the address from the member's account. */
  enableAddressInput?: boolean;
  /**
   * Applies to the stored address alone; a typed one needs street, city code and city whatever is
   * set here. An empty list makes any stored address complete.
   */
  requiredAddressFields?: string[];
}

/** What the member chooses for a reward that is shipped or granted at once, and the redemption. */
export function useShippingRedemption(bounty: Bounty, navigation: Navigation) {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  const definitions = useSelector(getCustomUserFields);
  const points = useSelector(getPoints) ?? 0;
  const configured: ScreenSettings =
    useSelector((state) => selectScreenConfig(state, 'redeemShippingRewardScreen')?.props) ?? {};
  const { enableAddressInput = true, requiredAddressFields = REQUIRED_FIELDS } = configured;

  useOrderList(rewardList);
  const options = useRewardOptions(bounty);
  // Read from the user on the first render only, so a later change of the account does not
  // overwrite what was typed.
  const [address, setAddress] = useState(() => getTypedAddress(user));
  const { isRunning, run } = useSingleRun();
  const [formValues, setFormValues] = useState<FormValues>();
  const [isFormOpen, setIsFormOpen] = useState(false);

  const storedAddress = useMemo(() => getAddressData(user, definitions), [user, definitions]);
  const isStoredAddressComplete = requiredAddressFields.every((key) => storedAddress[key]);
  const isAddressComplete = enableAddressInput
    ? Boolean(address.street && address.cityCode && address.city)
    : isStoredAddressComplete;
  // The points have to cover the whole quantity: 300 points at 100 each are enough for 3 but not
  // for 4. A missing price counts as 0, and the address matters only for a reward that is shipped.
  const canRedeem =
    bounty.is_redeemable === true &&
    points >= (bounty.needed_points ?? 0) * options.quantity &&
    options.isComplete &&
    (!bounty.shipping || isAddressComplete);

  const redeem = async () => {
    // Comes before canRedeem, so an invalid form is opened even if something else is still
    // missing.
    if (!isFormValid(bounty, formValues)) {
      setIsFormOpen(true);
      return;
    }
    if (!canRedeem) return;
    const { street, city, cityCode } = address;
    // The way is 'byPost' for a reward granted at once too, and selects the texts of the outcome.
    // An address goes along only if it was typed here for a shipped reward.
    const order: Order = {
      reward: bounty,
      way: 'byPost',
      quantity: options.quantity,
      variations: options.variations,
      address:
        bounty.shipping && enableAddressInput ? { street, city, city_code: cityCode } : undefined,
    };
    const finish = (event: object) => {
      dispatch(askForReviewAfterRedemption(event));
      goBackToFirst(navigation, [ext('BountyListScreen')]);
    };
    await dispatch(redeemReward(order, finish, formValues));
  };

  // Discards the values as well, so a form opened again does not start from cancelled input.
  const cancel = useCallback(() => {
    setIsFormOpen(false);
    setFormValues(undefined);
  }, []);

  return {
    points,
    options,
    enableAddressInput,
    address,
    setAddress,
    storedAddress,
    isStoredAddressComplete,
    canRedeem,
    isRunning,
    redeem: () => run(redeem),
    form: {
      isOpen: isFormOpen,
      isValid: isFormValid(bounty, formValues),
      setValues: setFormValues,
      // Goes through all checks again: if the values are still invalid, redeem reopens the form
      // that was just closed.
      confirm() {
        setIsFormOpen(false);
        run(redeem);
      },
      cancel,
    },
  };
}

export type ShippingRedemption = ReturnType<typeof useShippingRedemption>;

import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import {
  getCustomUserFields,
  getUser,
  selectScreenConfig,
} from '~/extensions/marivo.auth/app/state/selectors';
import {
  type LocationIdentifier,
  loyaltyApi,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert } from '~/platform/kit';
import { askForReviewAfterRedemption } from '../../collecting/askForReview';
import { ext } from '../../const';
import { getCustomerRelationship } from '../../state/selectors';
import type { Bounty } from '../../state/types';
import { getAddressData, getTypedAddress } from './deliveryAddress';
import { goBackToFirst } from './goBackToFirst';
import { reloadAfterRedemption } from './redeemDirectly';
import { type FormValues, getRedemptionBody, isFormValid } from './rewardForm';
import {
  formatVariations,
  getBountyVariations,
  initVariationsState,
  isSelectionComplete,
} from './variations';

const text = (key: string): string => I18n.t(ext(`redeemShippingRewardScreen.${key}`));

const REFUSALS: Record<string, string> = {
  BOUNTY_NOT_REDEEMABLE: 'alertBountyNotRedeemable',
  LIMIT_REACHED: 'limitReachedError',
};
const REQUIRED_FIELDS = ['city', 'city_code', 'street'];

interface ScreenSettings {
  /** False takes the address from the member's account. */
  enableAddressInput?: boolean;
  requiredAddressFields?: string[];
}

/** What the member chooses for a reward that is shipped or granted at once, and the redemption. */
export function useShippingRedemption(bounty: Bounty, navigation: any) {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  const definitions = useSelector(getCustomUserFields);
  const points = useSelector(getCustomerRelationship)?.points ?? 0;
  const configured: ScreenSettings =
    useSelector((state) => selectScreenConfig(state, 'redeemShippingRewardScreen')?.props) ?? {};
  const { enableAddressInput = true, requiredAddressFields = REQUIRED_FIELDS } = configured;

  const [groups] = useState(() => getBountyVariations(bounty));
  const [variations, setVariations] = useState(() => initVariationsState(groups));
  const [quantity, setQuantity] = useState(1);
  const [address, setAddress] = useState(() => getTypedAddress(user));
  const { isRunning, run } = useSingleRun();
  const [formValues, setFormValues] = useState<FormValues>();
  const [isFormOpen, setIsFormOpen] = useState(false);

  const storedAddress = useMemo(() => getAddressData(user, definitions), [user, definitions]);
  const isStoredAddressComplete = requiredAddressFields.every((key) => storedAddress[key]);
  const isAddressComplete = enableAddressInput
    ? Boolean(address.street && address.cityCode && address.city)
    : isStoredAddressComplete;
  const canRedeem =
    bounty.is_redeemable === true &&
    points >= (bounty.needed_points ?? 0) * quantity &&
    isSelectionComplete(variations) &&
    (!bounty.shipping || isAddressComplete);

  const finish = (event: LocationIdentifier) => {
    dispatch(askForReviewAfterRedemption(event));
    goBackToFirst(navigation, [ext('BountyListScreen')]);
  };

  const showOutcome = (answer: any) => {
    if (!answer.success) {
      const refusal = Object.hasOwn(REFUSALS, answer.code) ? REFUSALS[answer.code] : '';
      Alert.alert(text('alertTitleError'), text(refusal || 'alertBountyNotValid'));
      return;
    }
    const event = { fetched_bounty_id: answer.fetched_bounty?.id ?? '' };
    Alert.alert(
      text('redeemSuccessAlertTitle'),
      bounty.redeem_success_alert_text || text('redeemSuccessAlertText'),
      [{ text: text('redeemSuccessAlertConfirmText'), onPress: () => finish(event) }],
      { cancelable: false },
    );
    dispatch(reloadAfterRedemption());
  };

  const redeem = async () => {
    if (!isFormValid(bounty, formValues)) {
      setIsFormOpen(true);
      return;
    }
    if (!canRedeem) return;
    const chosen = formatVariations(variations);
    const fields = {
      bounty_id: bounty.id,
      quantity,
      ...(chosen.length > 0 && { variations: chosen }),
      ...(bounty.shipping &&
        enableAddressInput && {
          street: address.street,
          city: address.city,
          city_code: address.cityCode,
        }),
    };
    try {
      showOutcome(await loyaltyApi.redeemBounty(getRedemptionBody(bounty, fields, formValues)));
    } catch {
      console.debug('Error redeeming bounty: no readable answer');
      Alert.alert(text('alertTitleError'), text('alertUnknowError'));
    }
  };

  return {
    points,
    groups,
    variations,
    setVariations,
    quantity,
    setQuantity,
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
      confirm() {
        setIsFormOpen(false);
        run(redeem);
      },
      cancel() {
        setIsFormOpen(false);
        setFormValues(undefined);
      },
    },
  };
}

export type ShippingRedemption = ReturnType<typeof useShippingRedemption>;

/*
 * Draws the extra form of a reward over the redeeming screen and hands its values to the
 * redemption, which judges whether they are valid. It isn't a screen of its own in the navigation,
 * so each usual way back has to be turned into closing the form. The back button of the device,
 * the one in the header and the one below the fields all call the same cancel. Confirming is left
 * to the redemption too.
 */
import { useEffect } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { HeaderBackButton } from '~/extensions/trellik.navigation/app/components/header/HeaderBackButton';
import { drawBackButton } from '~/extensions/trellik.navigation/app/navigators/screenOptions';
import { useSwipeLock } from '~/extensions/trellik.navigation/app/services/useSwipeLock';
import type { Navigation } from '~/extensions/trellik.navigation/app/types';
import {
  Button,
  KeyboardAwareScrollView,
  Screen,
  type Style,
  Text,
  useBackButton,
} from '~/platform/kit';
import { ext } from '../../const';
import type { Bounty } from '../../state/types';
import { getFormGenerator } from './rewardForm';
import type { ShippingRedemption } from './useShippingRedemption';

interface Props {
  navigation: Navigation;
  bounty: Bounty;
  redemption: ShippingRedemption;
  style: Style;
}

const text = textsOf(ext('redeemShippingRewardScreen'));

/** What a reward wants to know before it is redeemed. */
export function RewardForm({ navigation, bounty, redemption, style }: Props) {
  // The validity and the values live in the redemption; this component just passes them on.
  const { form, isRunning } = redemption;
  // Else quantity and address would be gone with the screen below.
  useBackButton(true, form.cancel);
  // A swipe would leave the whole screen and not just the form, and unlike the buttons it has no
  // cancel to call.
  useSwipeLock();
  // The header belongs to the screen below, so its button is replaced for as long as the form is
  // open.
  useEffect(() => {
    navigation.setOptions({
      headerLeft: (props) => <HeaderBackButton {...props} onPress={form.cancel} />,
    });
    // The screen stays when the form closes. Without this its header would keep a button that
    // cancels a closed form.
    return () => navigation.setOptions({ headerLeft: drawBackButton });
  }, [navigation, form.cancel]);
  // The generator is looked up for this reward and may be missing. The return for that case has to
  // follow the hooks above.
  const FormGenerator = getFormGenerator(bounty);
  if (!FormGenerator) return null;
  // Taps are let through while the keyboard is open, so confirming doesn't take a first tap just
  // to close it.
  return (
    <Screen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        <FormGenerator
          form={bounty.app_form}
          onFormChange={form.setValues}
          style={{ textInputStyle: style.textInputStyle }}
        />
        <PelnaButton
          loading={isRunning}
          disabled={!form.isValid}
          onPress={form.confirm}
          viewStyle={style.button}
          testID="rewardForm.confirm"
        >
          <Text>{text('customFormConfirm')}</Text>
        </PelnaButton>
        <Button styleName="clear" onPress={form.cancel}>
          <Text>{text('customFormCancel')}</Text>
        </Button>
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/*
 * Draws the address part of the shipping screen in one of two forms, chosen by the redemption's
 * enableAddressInput. The typed form passes each change to the redemption's setAddress and keeps
 * no state of its own. The other form reads the stored address and sends the member to the account
 * screen to change it. Neither form checks whether the address is good enough to redeem with.
 */
import { navigateToAccountEditScreen } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Divider,
  hasLargeText,
  type Style,
  Text,
  TextInput,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../../const';
import { SectionCaption } from '../../shared/SectionCaption';
import type { TypedAddress } from './deliveryAddress';
import type { ShippingRedemption } from './useShippingRedemption';

interface Props {
  /**
   * Carries the address and its setter, so what is typed outlives these components.
   */
  redemption: ShippingRedemption;
  style: Style;
}

const text = textsOf(ext('redeemShippingRewardScreen'));

function AddressInput({ redemption: { address, setAddress } }: Props) {
  // Called as a plain function, not used as a component: a component declared here would be a new
  // type on each render, and the input would lose its focus after every letter. The extra props
  // come last and so win over the defaults. A change copies the other two fields and replaces the
  // one under the key.
  const field = (key: keyof TypedAddress, placeholder: string, props = {}) => (
    <>
      <TextInput
        value={address[key]}
        onChangeText={(value) => setAddress({ ...address, [key]: value })}
        placeholder={text(placeholder)}
        autoCorrect={false}
        testID={`address.${key}`}
        {...props}
      />
      <Divider styleName="line" />
    </>
  );
  return (
    <>
      <SectionCaption>{text('addressCaption')}</SectionCaption>
      {field('street', 'placeholderStreet')}
      {field('cityCode', 'placeholderPostcode', { keyboardType: 'numeric', maxLength: 5 })}
      {field('city', 'placeholderCity')}
    </>
  );
}

/**
 * With large text the address and its link would have too little room side by side.
 */
const BELOW_ONE_ANOTHER = { flexDirection: 'column', alignItems: 'stretch' };

function AddressBox({ redemption, style }: Props) {
  const { storedAddress, isStoredAddressComplete } = redemption;
  // A client's own text may name the number, which the street already holds.
  const shownAddress = { ...storedAddress, street_number: '' };
  // One flag picks both texts, so an incomplete address shows the hint together with the link for
  // adding, never with the one for changing.
  return (
    <>
      <Divider style={style.divider} styleName="line" />
      <View style={[style.baseBox, hasLargeText() && BELOW_ONE_ANOTHER]}>
        <View styleName="flexible">
          <Text style={style.baseBoxTitle}>{text('addressBoxTitle')}</Text>
          <Text>
            {isStoredAddressComplete
              ? text('addressData', shownAddress)
              : text('missingAddressData')}
          </Text>
        </View>
        <Touchable
          accessibilityRole="link"
          onPress={() => navigateToAccountEditScreen({ autoNavigateBack: true })}
          testID="address.change"
        >
          <Text style={style.addressChangeText}>
            {text(isStoredAddressComplete ? 'addressChangeText' : 'addressAddText')}
          </Text>
        </Touchable>
      </View>
      <Divider style={style.divider} styleName="line" />
    </>
  );
}

/** Where a reward is sent: typed here, or taken from the member's account. */
export const DeliveryAddress = (props: Props) =>
  props.redemption.enableAddressInput ? <AddressInput {...props} /> : <AddressBox {...props} />;

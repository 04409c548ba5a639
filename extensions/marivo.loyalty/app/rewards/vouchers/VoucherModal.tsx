/*
 * Shows a redeemed voucher with its details, time left and barcode, and lets the member end it or
 * put it off. useVoucherCountdown reads the stored voucher again each second; nothing is drawn
 * before its first answer, and when the time is up the same layer turns to the expired text.
 * Ending removes the stored voucher, while putting off stores it and lets its time run on. Both
 * ways out lead to onFinishPressed, as the host decides whether the layer is shown.
 */
import { type ReactNode, useRef } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import type { AppSettings } from '~/extensions/marivo.auth/app/state/settings';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Alert,
  Caption,
  connectStyle,
  Divider,
  Heading,
  hasLargeText,
  Image,
  Modal,
  ScrollView,
  type Style,
  Text,
  Title,
  View,
} from '~/platform/kit';
import FALLBACK from '../../assets/image-fallback.png';
import { ext } from '../../const';
import type { Bounty, PromoRecord } from '../../state/types';
import { getSelectedVariationsText } from '../redemption/variations';
import { Clock } from './Clock';
import { useVoucherCountdown } from './useVoucherCountdown';
import { VoucherBarcode } from './VoucherBarcode';
import { VoucherCountdown } from './VoucherCountdown';
import { getVoucherLength, keepVoucher, removeVoucher } from './voucher';

interface Props {
  appSettings: AppSettings;
  bounty: Bounty;
  /** Asks the host to hide the voucher. */
  onFinishPressed: () => void;
  style: Style;
}

const text = textsOf(ext('voucherModal'));

const Detail = ({
  caption,
  children,
  style,
}: {
  caption: string;
  children: ReactNode;
  style: Style;
}) => (
  <View styleName="center sm-gutter-top">
    <Caption>{caption}</Caption>
    <Text style={style.modalText}>{children}</Text>
  </View>
);

function VoucherModalView({ appSettings, bounty, onFinishPressed, style }: Props) {
  // Without loyalty settings the empty object makes each option read here count as off.
  const settings = useSelector((state) => getPelnaSettings(state, 'loyalty')) ?? {};
  // The hook's effect depends on the bounty object itself, so the host should pass the same object
  // at each render; a new one restarts the timer and reads the voucher again.
  const countdown = useVoucherCountdown(bounty, getVoucherLength(appSettings));
  const { voucher, remaining = 0, isRunning, isRead } = countdown;

  // The order matters: removeVoucher takes the voucher out of memory at once, so a check that
  // follows the closing, as in useRunningVoucher, no longer finds it.
  const end = () => {
    removeVoucher(bounty);
    onFinishPressed();
  };
  // True while the question is on screen. A ref, because a second press must see the change at
  // once and nothing drawn depends on it.
  const isAsked = useRef(false);
  // Makes the handler of an alert button. Clearing the flag here lets the question come up again
  // after a cancel.
  const answer = (act?: () => void) => () => {
    isAsked.current = false;
    act?.();
  };
  // Serves the button and, through onRequestClose, Android's back button. Ending a running voucher
  // gives up its remaining time, hence the question; an expired one goes without it.
  const finish = () => {
    // The next push wants the voucher closed, too.
    if (isAsked.current) return;
    if (!isRunning) {
      end();
      return;
    }
    // The flag is cleared only by the two alert buttons, so the alert must not be cancelable: a
    // tap beside it would close it and leave finish blocked.
    isAsked.current = true;
    Alert.alert(
      text('finishAlertTitle'),
      text('finishAlertText'),
      [
        { text: text('finishAlertCancel'), style: 'cancel', onPress: answer() },
        { text: text('finishAlertConfirm'), onPress: answer(end) },
      ],
      { cancelable: false },
    );
  };

  // When the storage refuses the voucher, it lives in memory only and would be gone after a
  // restart. The member then chooses between staying here and leaving all the same.
  const putOff = async () => {
    if (await keepVoucher(bounty)) {
      onFinishPressed();
      return;
    }
    Alert.alert(text('notKeptTitle'), text('notKeptText'), [
      { text: text('notKeptCancel'), style: 'cancel' },
      { text: I18n.t(ext('voucherModalRedeemLaterText')), onPress: onFinishPressed },
    ]);
  };

  // The hooks stand above this line; one placed below would be skipped at the first render and
  // break React's order of hooks.
  if (!isRead) return null;
  // After a failed read there is no voucher, so an empty record is passed and the cast satisfies
  // the type.
  const variations = getSelectedVariationsText(
    (voucher?.fetchedBounty ?? {}) as PromoRecord,
    bounty,
  );
  const isLarge = hasLargeText();
  // Both the label and the second button follow isRunning: once the time is up, a single close
  // button remains. Putting off is offered only when the setting is exactly true.
  const buttons = (
    <View styleName={isLarge ? 'vertical' : 'horizontal'} style={{ alignSelf: 'stretch' }}>
      <PelnaButton fullWidth onPress={finish} viewStyle={style.buttonStyle} testID="voucher.finish">
        <Text style={style.buttonText}>
          {I18n.t(
            ext(isRunning ? 'voucherModalInvalidateButtonText' : 'voucherModalCloseButtonText'),
          )}
        </Text>
      </PelnaButton>
      {isRunning && settings.redeem_voucher_later === true ? (
        <PelnaButton
          fullWidth
          onPress={putOff}
          viewStyle={style.buttonStyle}
          testID="voucher.later"
        >
          <Text style={style.buttonText}>{I18n.t(ext('voucherModalRedeemLaterText'))}</Text>
        </PelnaButton>
      ) : null}
    </View>
  );
  return (
    <Modal transparent animationType="none" onRequestClose={finish}>
      <View style={style.modalContainer}>
        <View style={[style.modalInnerContainer, { alignSelf: 'stretch', maxHeight: '100%' }]}>
          <ScrollView
            style={style.scrollViewStyle}
            contentContainerStyle={{ alignItems: 'center' }}
          >
            <Title style={style.modalTitle}>{text('title', { bountyName: bounty.name })}</Title>
            {voucher?.shop ? (
              <Detail caption={text('locationCaption')} style={style}>
                {voucher.shop}
              </Detail>
            ) : null}
            {variations ? (
              <Detail caption={text('variationsCaption')} style={style}>
                {variations}
              </Detail>
            ) : null}
            {settings.enable_reward_quantities ? (
              <Text style={style.modalText}>
                {text('quantity', { quantity: voucher?.quantity ?? 1 })}
              </Text>
            ) : null}
            <Image
              source={{ uri: bounty.image }}
              placeholderSource={FALLBACK}
              styleName="medium-square sm-gutter-vertical"
              style={style.image}
            />
            <Clock style={style.modalText} />
            <Divider styleName="line md-gutter-vertical" style={{ alignSelf: 'stretch' }} />
            {isRunning ? (
              <>
                <VoucherCountdown seconds={remaining} style={style} />
                <Divider styleName="line md-gutter-vertical" style={{ alignSelf: 'stretch' }} />
                <Text styleName="bold" style={style.modalText}>
                  {text('actionText')}
                </Text>
                <VoucherBarcode bounty={bounty} settings={settings} style={style} />
              </>
            ) : (
              <Heading style={style.modalTitle}>{text('expiredText')}</Heading>
            )}
            {/* Below the scrolling part, large buttons would leave it no room. */}
            {isLarge ? buttons : null}
          </ScrollView>
          {isLarge ? null : buttons}
        </View>
      </View>
    </Modal>
  );
}

/** A redeemed reward to show at the till, while its time runs. */
export const VoucherModal = connectStyle(ext('VoucherModal'))(VoucherModalView);

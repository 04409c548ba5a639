/*
 * Shows the result of a points event and, on the button press, hands over to whatever comes next.
 * The backend is asked for the available actions through useOnOpen, while the member is still
 * reading. The first action's key waits in a ref until the press. goOn then closes this modal and
 * dispatches openFollowUp with that key, which from there on decides when onCongratsDone runs.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getImageFromAssetsExtension,
  getPelnaSettings,
} from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { isNonEmptyString } from '~/extensions/marivo.pelnova/app/services/format/text';
import {
  type LocationIdentifier,
  loyaltyApi,
} from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  connectStyle,
  Icon,
  Image,
  resolveVariable,
  ScrollView,
  type Style,
  Text,
  useOnOpen,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { CongratsHeader } from './CongratsHeader';
import type { PointsEventResponse } from './modals';
import { openFollowUp } from './openFollowUp';

interface CongratsModalProps {
  responseJson: PointsEventResponse;
  /** Names the event for whatever follows. */
  locationIdentifier?: LocationIdentifier;
  shop?: PointsEventResponse['shop'] | null;
  /** Runs once, when the member is through with all that concerns the event. */
  onCongratsDone?: () => void;
  closeModal: () => void;
  style: Style;
}

/**
 * A single shared object, so the default keeps the same identity from one render to the next.
 */
const NO_IDENTIFIER: LocationIdentifier = {};

function CongratsPicture({ style }: { style: Style }) {
  const picture = useSelector((state) => getImageFromAssetsExtension(state, 'congrats_modal'));
  return isNonEmptyString(picture) ? (
    <Image
      source={{ uri: picture }}
      resizeMode="cover"
      style={[{ borderRadius: 12 }, style.image]}
    />
  ) : (
    <Icon
      name="party-popper"
      style={style.image}
      stroke={resolveVariable('primaryButtonText.color')}
      strokeWidth={StyleSheet.hairlineWidth}
    />
  );
}

function CongratsModalView({
  responseJson,
  locationIdentifier = NO_IDENTIFIER,
  shop,
  onCongratsDone = () => undefined,
  closeModal,
  style,
}: CongratsModalProps) {
  const dispatch = useAppDispatch();
  // A missing group or switch counts as off; the archive needs an explicit true.
  const hasReceiptArchive = useSelector(
    (state) => getPelnaSettings(state, 'receipt')?.enable_receipt_archive === true,
  );
  // A ref does here because nothing on screen depends on the key: its arrival needs no render, and
  // goOn reads the value current at the press. It stays '' while the answer is pending and after a
  // failed request.
  const followUp = useRef('');
  const isDone = useRef(false);

  useOnOpen(() => {
    loyaltyApi
      .fetchAvailableActionsAfterEvent(locationIdentifier, shop?.value)
      .then((answer) => {
        // Later actions in the answer are ignored. Without a first one the key is '', for which
        // openFollowUp offers nothing and calls onCongratsDone at once.
        followUp.current = answer?.actions?.[0]?.key ?? '';
      })
      .catch(() => console.debug('Could not ask what follows the congratulation'));
  });

  const goOn = () => {
    if (isDone.current) return;
    // Set before anything else happens, so a quick second press can neither queue the follow-up
    // twice nor run onCongratsDone twice.
    isDone.current = true;
    closeModal();
    dispatch(
      openFollowUp(followUp.current, {
        locationIdentifier,
        shop,
        onCongratsDone,
        hasReceiptArchive,
      }),
    );
  };

  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={{ flexGrow: 1 }}>
      <View styleName="vertical lg-gutter space-between" style={[{ flexGrow: 1 }, style.container]}>
        <View>
          <CongratsHeader responseJson={responseJson} shop={shop} />
        </View>
        <View styleName="center lg-gutter-vertical">
          <CongratsPicture style={style} />
        </View>
        <PelnaButton iconName="congrats_next" onPress={goOn} testID="congrats.next">
          <Text>{I18n.t(ext('congratsOnNextButtonText'))}</Text>
        </PelnaButton>
      </View>
    </ScrollView>
  );
}

/** Congratulates on a points event and leads on to what the backend offers after it. */
export const CongratsModal = connectStyle(ext('CongratsModal'))(CongratsModalView);

/*
 * Lets the member share on Facebook for points and tells how that went. The phase drives the texts
 * and the buttons: it starts at 'offer', turns to 'posting' while postOnFacebook runs, and reaches
 * 'done' on that verdict alone. The ways out lead through close, which dismisses the modal and
 * then lets the caller go on through onClose.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getAppSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { useOrderList } from '~/extensions/marivo.pelnova/app/services/requests/orderLists';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, Button, connectStyle, Icon, type Style, Text, Title, View } from '~/platform/kit';
import { ext } from '../const';
import { account } from '../shared/account';
import type { PointsEventResponse } from './modals';
import { postOnFacebook, type ShareDialog } from './postOnFacebook';

interface Props {
  locationIdentifier?: LocationIdentifier;
  shop?: PointsEventResponse['shop'] | null;
  onClose: () => void;
  closeModal: () => void;
  style: Style;
}

type Phase = 'offer' | 'posting' | 'done';

/**
 * Stems of the translation keys; the view appends Title, Text or TextShop.
 */
const TEXTS: Record<Phase, string> = {
  offer: 'facebookPosting',
  posting: 'doingFacebookPosting',
  done: 'facebookPostingDone',
};

/**
 * Not cancelable, so the member leaves the alert by its button and onPress is sure to get its
 * turn.
 */
const showFailure = (onPress: () => void) =>
  Alert.alert(
    I18n.t(ext('unsuccessfullFacebookPostingAlertTitle')),
    I18n.t(ext('unsuccessfullFacebookPostingAlertText')),
    [{ text: 'OK', onPress }],
    { cancelable: false },
  );

function FacebookPostingModalView({
  locationIdentifier = {},
  shop,
  onClose,
  closeModal,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const count = useSelector(getAppSettings)?.facebook_posting_points ?? 0;
  const [phase, setPhase] = useState<Phase>('offer');
  // The clear button stays usable during 'posting'. If the member leaves with it and the attempt
  // then fails, the alert calls close again; this ref keeps closeModal and onClose from running a
  // second time.
  const isClosed = useRef(false);
  useOrderList(account);

  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    closeModal();
    onClose();
  };

  const post = async () => {
    // The dialog comes from an optional extension. Without it the phase remains 'offer', so the
    // member can still decline and the caller is not left waiting.
    const dialog = getExtension('marivo.facebook')?.ShareDialog as ShareDialog | undefined;
    if (!dialog) {
      Alert.alert(I18n.t(ext('facebookExtensionError')));
      return;
    }
    setPhase('posting');
    const verdict = await dispatch(postOnFacebook(dialog, locationIdentifier, shop?.value));
    // Just 'done' changes the phase. For the other verdicts it stays at 'posting' behind the
    // message, and close is handed on as the reaction to the press, so there is no second attempt
    // from this modal.
    if (verdict === 'done') setPhase('done');
    else if (verdict === 'unknown') showUnknown(0, { onPress: close });
    else showFailure(close);
  };

  // The text names the shop if its title is known, but the one shown during posting has no such
  // variant. With a shop, 'done' reads facebookPostingDoneTextShop, while 'posting' reads
  // doingFacebookPostingText.
  const suffix = shop?.title && phase !== 'posting' ? 'Shop' : '';
  const values = { count, shop: shop?.title ?? '' };
  return (
    <View styleName="lg-gutter" style={style.mainContent}>
      <View>
        <Title style={style.facebookTitle}>{I18n.t(ext(`${TEXTS[phase]}Title`), values)}</Title>
        <Text style={style.facebookText}>
          {I18n.t(ext(`${TEXTS[phase]}Text${suffix}`), values)}
        </Text>
      </View>
      <View styleName="center lg-gutter-vertical">
        <Icon name="facebook" style={style.icon} />
      </View>
      {phase === 'done' ? (
        <PelnaButton iconName="proceed_after_fb_post" onPress={close}>
          <Text>{I18n.t(ext('continueAfterSuccessfullFacebookPosting'))}</Text>
        </PelnaButton>
      ) : (
        <View>
          <PelnaButton iconName="send_fb_post" loading={phase === 'posting'} onPress={post}>
            <Text>{I18n.t(ext('sendFacebookPostButtonText'))}</Text>
          </PelnaButton>
          <Button styleName="clear" onPress={close}>
            <Text>{I18n.t(ext('dontSendFacebookPostButtonText'))}</Text>
          </Button>
        </View>
      )}
    </View>
  );
}

/** Offers points for sharing the event's shop on Facebook. */
export const FacebookPostingModal = connectStyle(ext('FacebookPostingModal'))(
  FacebookPostingModalView,
);

/*
 * Draws the dialog that stands between the link and the deletion. It keeps no state: the buttons
 * only call back, and the parent has to set `visible` to false to close it. The description is
 * translated HTML with the policy's address filled in, and its links are handed to `openURL`.
 */
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { openURL } from '~/platform/device/links';
import {
  connectStyle,
  Divider,
  Modal,
  type Style,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  visible: boolean;
  onConfirm: () => void;
  /**
   * Also runs when the system asks to close the modal, as with the back button on Android, so
   * leaving that way counts as a no.
   */
  onCancel: () => void;
  /** Address that the description may name. */
  privacyPolicy: string;
  style: Style;
}

/**
 * Binds the prefix, so the short keys below are looked up under `accountCancelComponent`.
 */
const text = textsOf(ext('accountCancelComponent'));

const AccountCancelModalView = ({ visible, onConfirm, onCancel, privacyPolicy, style }: Props) => (
  <Modal visible={visible} transparent onRequestClose={onCancel}>
    <View style={style.modalContainer}>
      <View style={style.modalInnerContainer}>
        <Title styleName="h-center" style={style.modalText}>
          {text('alertConfirmText')}
        </Title>
        <PelnaHtml
          html={text('modalDescription', { privacyPolicy })}
          baseFontStyle={style.modalText}
          customHandleLinkPress={openURL}
        />
        <View styleName="stretch">
          <Divider styleName="line" style={style.divider} />
          <View styleName="horizontal md-gutter-top">
            <Touchable style={style.buttonContainer} onPress={onCancel}>
              <Text style={style.buttonText}>{text('alertCancelButtonText')}</Text>
            </Touchable>
            <Touchable style={style.buttonContainer} onPress={onConfirm}>
              <Text style={style.buttonText}>{text('alertConfirmButtonText')}</Text>
            </Touchable>
          </View>
        </View>
      </View>
    </View>
  </Modal>
);

/** Asks before an account is deleted. */
export const AccountCancelModal = connectStyle(ext('AccountCancelModal'))(AccountCancelModalView);

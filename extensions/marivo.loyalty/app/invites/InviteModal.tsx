/*
 * Draws a full modal with a close button, title, picture or divider, scrolling text and whatever
 * the caller puts below. It holds no state: the caller owns `visible` and has to change it in
 * `onClose`. With normal letters the text area is capped at the window height less 300, so a
 * window of 800 leaves it at most 500.
 */
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import {
  Button,
  Divider,
  hasLargeText,
  Icon,
  KeyboardAwareScrollView,
  Modal,
  ScrollView,
  type Style,
  Text,
  Title,
  View,
} from '~/platform/kit';

interface Props {
  visible: boolean;
  /**
   * Called by the close button and by the platform's own request to close, such as the back button
   * on Android.
   */
  onClose: () => void;
  title: string;
  /** Stands between title and text. */
  picture?: ReactNode;
  text: string;
  /**
   * Stands below the text's scroll area, so buttons here don't scroll away with a long text.
   */
  children: ReactNode;
  style: Style;
}

/** Of large letters it would show too little: there the whole modal scrolls. */
const getTextArea = () => ({
  maxHeight: hasLargeText() ? undefined : Dimensions.get('window').height - 300,
  flexGrow: 0,
  flexShrink: hasLargeText() ? 0 : 1,
});

/** The frame of the two modals around invitations. */
export const InviteModal = ({ visible, onClose, title, picture, text, children, style }: Props) => (
  <Modal visible={visible} transparent animationType="none" onRequestClose={onClose}>
    <KeyboardAwareScrollView alwaysBounceVertical={false} contentContainerStyle={{ flexGrow: 1 }}>
      <View style={style.modalContainer}>
        <View style={[style.modalInnerContainer, { alignSelf: 'stretch' }]}>
          <Button
            styleName="clear"
            style={style.closeButton}
            onPress={onClose}
            testID="invite.close"
          >
            <Icon name="close" style={style.closeIcon} />
          </Button>
          <Title styleName="h-center" style={style.modalTitle}>
            {title}
          </Title>
          {picture ?? <Divider />}
          <ScrollView style={getTextArea()}>
            <Text styleName="h-center" style={style.modalText}>
              {text}
            </Text>
          </ScrollView>
          {children}
        </View>
      </View>
    </KeyboardAwareScrollView>
  </Modal>
);

/*
 * Asks for consent to the terms and reports the decision to its owner through callbacks. The tick
 * is kept in local state and starts unset each time the screen is mounted. Accepting needs the
 * tick and can also send the consent to the backend; rejecting needs nothing and sends nothing.
 * The screen doesn't close itself, so leaving it is up to the callbacks.
 */
import { useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { ConsentRow } from '~/extensions/marivo.pelnova/app/components/ConsentRow';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Alert,
  connectStyle,
  Screen,
  ScrollView,
  type Style,
  Text,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { fetchAcceptTos } from '../services/loads';
import { getTermsLinks } from '../services/termsLinks';

/**
 * Both callbacks are optional; without them a press has no effect on navigation.
 */
interface Props {
  onAccept?: () => void;
  onReject?: () => void;
  /** Records the acceptance at the backend. */
  sync?: boolean;
  style: Style;
}

const text = textsOf(ext());

function TOSScreenView({ onAccept, onReject, sync = false, style }: Props) {
  const dispatch = useAppDispatch();
  // Compares the links one by one, so a new object with the same links doesn't render the screen
  // again.
  const links = useSelector(getTermsLinks, shallowEqual);
  const [isAccepted, setIsAccepted] = useState(false);

  const accept = () => {
    // Without the tick the member gets an alert and stays: neither the request nor onAccept is
    // reached.
    if (!isAccepted) {
      Alert.alert('', text('tosNotAcceptedAlertText'));
      return;
    }
    // The member goes on in any case: the post-login flow asks again for what was not recorded.
    if (sync) dispatch(fetchAcceptTos()).catch(() => undefined);
    // Runs right after the request was started, without waiting for its answer.
    onAccept?.();
  };

  return (
    <Screen>
      <ScrollView>
        <Title styleName="h-center md-gutter">Erforderlich</Title>
        <View styleName="md-gutter-horizontal">
          <ConsentRow
            html={text('tosText', links)}
            checked={isAccepted}
            onChange={setIsAccepted}
            boxStyle={style.checkBox}
          />
        </View>
        <PelnaButton viewStyle={{ marginTop: 20 }} onPress={accept}>
          <Text>{text('tosModalAcceptText')}</Text>
        </PelnaButton>
        <Touchable
          accessibilityRole="button"
          styleName="md-gutter-vertical"
          onPress={() => onReject?.()}
        >
          <Text styleName="h-center">{text('tosModalRejectText')}</Text>
        </Touchable>
      </ScrollView>
    </Screen>
  );
}

/** The terms as a screen of their own. */
export const TOSScreen = connectStyle(ext('TOSScreen'))(TOSScreenView);

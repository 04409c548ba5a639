import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import {
  Alert,
  connectStyle,
  ScrollView,
  type Style,
  Text,
  Title,
  Touchable,
  usesNativeDriver,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { ConsentRow } from './ConsentRow';
import { PelnaButton } from './PelnaButton';
import { PelnaHtml } from './PelnaHtml';

export interface TermsComponentProps {
  /** The terms, as HTML. */
  tosDescription?: string;
  isTosModalShown?: boolean;
  /** Called with true once the member has accepted with the box ticked. */
  onTermsAccepted: (isAccepted: true) => void;
  /** Called after every closing: the moment to clear `isTosModalShown`. */
  onModalClosed: () => void;
}

const text = textsOf(ext('termsComponent'));

function TermsComponentView({
  tosDescription = '',
  isTosModalShown = false,
  onTermsAccepted,
  onModalClosed,
  style,
}: TermsComponentProps & { style: Style }) {
  const [opacity] = useState(() => new Animated.Value(0));
  const [isChecked, setIsChecked] = useState(false);
  const isClosing = useRef(false);

  const fade = (toValue: number, duration: number, onEnd?: () => void) =>
    Animated.timing(opacity, {
      toValue,
      duration,
      useNativeDriver: usesNativeDriver,
      isInteraction: false,
    }).start(({ finished }) => finished && onEnd?.());

  useEffect(() => {
    if (isTosModalShown && !isClosing.current) fade(1, 200);
  });

  const close = (isAccepted: boolean) => {
    if (isClosing.current) return;
    isClosing.current = true;
    fade(0, 100, () => {
      isClosing.current = false;
      onModalClosed();
      if (isAccepted) onTermsAccepted(true);
    });
  };
  const accept = () => {
    if (isChecked) close(true);
    else Alert.alert('', text('tosNotAcceptedText'));
  };

  const paragraphs = { p: style.modalText };
  return (
    <View
      style={[
        style.backgroundOverlay,
        { opacity, zIndex: isTosModalShown ? 999 : -1 },
        // Hidden, it takes no touches and no focus.
        !isTosModalShown && { display: 'none' },
      ]}
    >
      <View style={[style.container, { opacity }]}>
        <ScrollView style={[style.scrollContainer, { flexGrow: 0 }]}>
          {tosDescription ? (
            <>
              <Title styleName="bold" style={style.modalTitle}>
                {text('tosModalTitle')}
              </Title>
              <PelnaHtml styleName="" html={tosDescription} customTagStyles={paragraphs} />
            </>
          ) : null}
        </ScrollView>
        <ConsentRow
          html={text('acceptTermsText')}
          customTagStyles={paragraphs}
          checked={isChecked}
          onChange={setIsChecked}
          boxStyle={style.checkBox}
          style={style.checkBoxContainer}
        />
        <View styleName="h-center" style={{ paddingTop: 20 }}>
          <PelnaButton buttonStyle={style.acceptButton} onPress={accept}>
            <Text style={style.buttonText}>{text('acceptTosButtonText')}</Text>
          </PelnaButton>
          <Touchable
            accessibilityRole="button"
            style={style.closeButton}
            onPress={() => close(false)}
          >
            <Text style={style.closeButtonText}>{text('tosModalRejectText')}</Text>
          </Touchable>
        </View>
      </View>
    </View>
  );
}

/** Terms over the screen, which the member accepts with a tick or turns down. */
export const TermsComponent = connectStyle(ext('TermsComponent'))(TermsComponentView);

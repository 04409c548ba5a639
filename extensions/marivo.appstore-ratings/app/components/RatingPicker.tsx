/*
 * Shows one of two stages in the same modal: the question whether the member likes the app, or a
 * field for feedback. A yes calls `triggerAppRating`; a no merely switches the stage, and nothing
 * is sent until the member sends or skips. Each way out goes through `rate` or `send`, which pass
 * on the location and then close the modal.
 */
import { useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { os } from '~/platform/device/system';
import {
  connectStyle,
  KeyboardAwareScrollView,
  type Style,
  Text,
  TextInput,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { trackInternalFeedback, triggerAppRating } from '../services/ratingRequests';

interface Props {
  closeModal(): void;
  locationIdentifier?: LocationIdentifier;
  /**
   * Opens the modal on the feedback stage, without the question before it.
   */
  showInternalFeedback?: boolean;
  style: Style;
}

const text = textsOf(ext('ratingsModal'));

const SkipLink = ({ onPress }: { onPress(): void }) => (
  <Touchable styleName="md-gutter" onPress={onPress}>
    <Text styleName="h-center">{text('skipButtonText')}</Text>
  </Touchable>
);

/** Asks how the member likes the app: a yes leads to the store, a no to a word to the client. */
function RatingPickerView({
  closeModal,
  locationIdentifier = {},
  showInternalFeedback = false,
  style,
  ...props
}: Props) {
  // The prop counts for the first render alone; changing it later doesn't move an open modal.
  // There is no way back to the question either.
  const [asksForFeedback, setAsksForFeedback] = useState(showInternalFeedback);
  const [feedback, setFeedback] = useState('');

  // Closes right after the call without waiting for a result, so a failure can't be shown here.
  const rate = () => {
    triggerAppRating(locationIdentifier);
    closeModal();
  };
  // `null` comes from skipping the first question, whereas the feedback stage passes a string,
  // whether sent or skipped. The typed text goes out as it is, neither trimmed nor checked for
  // content.
  const send = (comment: string | null) => {
    trackInternalFeedback(comment, locationIdentifier);
    closeModal();
  };

  // `handled` lets a button take the first tap while the keyboard is open, instead of that tap
  // just closing it. The remaining props come last, so a caller can override the settings above
  // them; `style` was taken out before and doesn't reach the scroll view as a whole.
  return (
    <KeyboardAwareScrollView
      contentContainerStyle={style.content}
      extraScrollHeight={os() === 'ios' ? 150 : 0}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      {...props}
    >
      <Title styleName="h-center md-gutter-bottom">
        {text(asksForFeedback ? 'secondaryTitle' : 'primaryTitle')}
      </Title>
      <Text styleName="h-center lg-gutter-bottom">
        {text(asksForFeedback ? 'secondaryDescription' : 'primaryDescription')}
      </Text>
      {asksForFeedback ? (
        <>
          <TextInput
            multiline
            value={feedback}
            onChangeText={setFeedback}
            placeholder={text('feedbackPlaceholder')}
            style={style.feedback}
          />
          <PelnaButton
            fullWidth
            styleName="general lg-pelna-button"
            onPress={() => send(feedback)}
            testID="ratingPicker.send"
          >
            {text('sendButtonText')}
          </PelnaButton>
          <SkipLink onPress={() => send('')} />
        </>
      ) : (
        <>
          <View style={style.buttons}>
            <View styleName="flexible">
              <PelnaButton
                fullWidth
                styleName="general lg-pelna-button"
                onPress={() => setAsksForFeedback(true)}
                testID="ratingPicker.decline"
              >
                {text('declineButtonText')}
              </PelnaButton>
            </View>
            <View styleName="flexible">
              <PelnaButton
                fullWidth
                styleName="general lg-pelna-button"
                onPress={rate}
                testID="ratingPicker.confirm"
              >
                {text('confirmButtonText')}
              </PelnaButton>
            </View>
          </View>
          <SkipLink onPress={() => send(null)} />
        </>
      )}
    </KeyboardAwareScrollView>
  );
}

/**
 * Callers use this wrapped form: `connectStyle` ties the view to the theme's styles under this
 * name, and the view reads `content`, `feedback` and `buttons` from `style`.
 */
export const RatingPicker = connectStyle(ext('RatingPicker'))(RatingPickerView);

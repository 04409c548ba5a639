/*
 * Lets a member pick a grade, add a comment and send both. send stops when the grade is missing;
 * otherwise it passes what sendRating gives to finish, which starts a reload and shows either the
 * referral view or an alert. Both of these, like the link for rating later, end in close, which
 * works only once. The grades come from the user-ratings settings or, failing that, from the
 * built-in scale.
 */
import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { performReload } from '~/extensions/marivo.loyalty/app/shared/performReload';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import type { LocationIdentifier } from '~/extensions/marivo.pelnova/app/services/requests/loyaltyApi';
import { useSingleRun } from '~/extensions/marivo.pelnova/app/services/useSingleRun';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { goBack } from '~/extensions/trellik.navigation/app/services/navigation';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { complete, type Sent } from '~/platform/http';
import {
  Alert,
  connectStyle,
  DropDownMenu,
  KeyboardAwareScrollView,
  type Style,
  Text,
  TextInput,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { type Referral, sendRating } from '../services/sendRating';
import { RatingReferralComponent } from './RatingReferralComponent';

interface Grade {
  value: number;
  title: string;
}

export interface RatingProps {
  shop?: { value?: string | number };
  locationIdentifier?: LocationIdentifier;
  /**
   * Called in addition to closeModal, and before it.
   */
  onClose?(): void;
  /** Takes the rating away, wherever it stands; without it, the screen is left. */
  closeModal?(): void;
  /** Inside a screen with a header, which has a way back of its own. */
  screenLayout?: boolean;
  style: Style;
}

const MAX_COMMENT = 1024;
/**
 * Used when the settings leave no usable grade. It has no 0, which is kept for the placeholder.
 */
const DEFAULT_SCALE: Grade[] = [
  { value: 1, title: 'Nicht genügend' },
  { value: 2, title: 'Genügend' },
  { value: 3, title: 'Befriedigend' },
  { value: 4, title: 'Gut' },
  { value: 5, title: 'Sehr gut' },
];

/** The first entry stands for "not chosen yet". */
function getScale(setting?: Sent<Grade[]>): Grade[] {
  const own = complete(setting, 'value', 'title');
  const scale = own.length > 0 ? own : DEFAULT_SCALE;
  // A scale that begins with 0 brings its own placeholder. One with the single grade 3 becomes 0
  // and 3, so that the initial score of 0 finds an option to show.
  return scale[0]?.value === 0
    ? scale
    : [{ value: 0, title: I18n.t(ext('ratingScalePlaceholderText')) }, ...scale];
}

function RatingInlineViewView({
  shop,
  locationIdentifier = {},
  onClose,
  closeModal = goBack,
  screenLayout = false,
  style,
}: RatingProps) {
  const dispatch = useAppDispatch();
  const settings = useSelector((state) => getPelnaSettings(state, 'user-ratings'));
  // Built once, so the options stay the same while the form is open and the chosen score keeps its
  // match among them.
  const [scale] = useState(() => getScale(settings?.rating_scale));
  const [score, setScore] = useState(0);
  // Undefined until the member types, so an untouched box sends no comment rather than an empty
  // one.
  const [comment, setComment] = useState<string>();
  const { isRunning: isSending, run } = useSingleRun();
  const [referral, setReferral] = useState<Referral>();
  const isClosed = useRef(false);

  const close = () => {
    // A second press would also leave the screen below.
    if (isClosed.current) return;
    // Set before the callbacks, so a close that they bring about ends at the check above.
    isClosed.current = true;
    onClose?.();
    closeModal();
  };

  // The reload isn't waited for; the member goes on while it runs.
  const finish = (links: Referral) => {
    // The loads report their own failures in the state.
    dispatch(performReload()).catch(() => undefined);
    // Looks for the names alone, whatever their values. With either one present the referral view
    // takes the place of the form, and leaves through the same close.
    if ('google' in links || 'facebook' in links) {
      setReferral(links);
      return;
    }
    Alert.alert(I18n.t(ext('finishedRatingDialogTitle')), I18n.t(ext('finishedRatingDialogText')), [
      { text: 'OK', onPress: close },
    ]);
  };

  const send = () => {
    if (score === 0) {
      Alert.alert(I18n.t(ext('hintDialogTitle')), I18n.t(ext('missingRatingDialogText')));
      return;
    }
    run(async () => {
      const links = await dispatch(
        sendRating({ comment, score, locationIdentifier, shopId: shop?.value }),
      );
      // Without links the form stays as it is, with its grade and comment, and can be sent again.
      if (links) finish(links);
    });
  };

  if (referral) return <RatingReferralComponent onClose={close} referral={referral} />;

  const points = settings?.rating_points ?? 0;
  const values = { points, count: points };
  // The theme may give the box other props besides its style. They are spread first, so that the
  // form's own, such as maxLength, win over them.
  const { style: boxStyle, ...boxProps } = style.ratingsFeedbackBox ?? {};
  return (
    <KeyboardAwareScrollView
      contentContainerStyle={style.mainContent}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <View
        styleName="md-gutter-horizontal md-gutter-bottom"
        style={{ paddingTop: screenLayout ? 30 : 60 }}
      >
        <Title style={style.ratingsTitle}>{I18n.t(ext('ratingsTitle'), values)}</Title>
        <Text style={style.ratingsText}>{I18n.t(ext('ratingsText'), values)}</Text>
      </View>
      <DropDownMenu
        styleName="horizontal"
        options={scale}
        selectedOption={scale.find((grade) => grade.value === score)}
        onOptionSelected={(grade: Grade) => setScore(grade.value)}
      />
      <View styleName="flexible md-gutter">
        <TextInput
          {...boxProps}
          style={boxStyle}
          multiline
          numberOfLines={5}
          maxLength={MAX_COMMENT}
          placeholder={I18n.t(ext('feedbackPlacholderText'))}
          value={comment ?? ''}
          onChangeText={setComment}
        />
      </View>
      <View styleName="md-gutter">
        <PelnaButton fullWidth iconName="send_rating" loading={isSending} onPress={send}>
          {I18n.t(ext('sendRatingButtonText'))}
        </PelnaButton>
        {!screenLayout && (
          <Touchable styleName="md-gutter" onPress={close}>
            <Text style={style.ratingsText}>{I18n.t(ext('sendRatingLaterText'))}</Text>
          </Touchable>
        )}
      </View>
    </KeyboardAwareScrollView>
  );
}

/** Rates the service after a visit, for some points. */
export const RatingInlineView = connectStyle(ext('RatingInlineView'))(RatingInlineViewView);

/*
 * Takes a customer number and asks the backend to join the accounts. The verdict of mergeAccounts
 * decides what follows: success is stored and passed to the owner, a refusal is stored and
 * explained, and an unknown outcome gets its own message. A spinner replaces the form from the
 * request until the verdict has been dealt with. What happens after success or skipping is left to
 * the callbacks in the route params.
 */
import { useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { showUnknown } from '~/extensions/marivo.pelnova/app/services/requests/showUnknown';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { leaveScreen } from '~/extensions/trellik.navigation/app/services/leaveScreen';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Alert,
  connectStyle,
  Divider,
  Heading,
  KeyboardAwareScrollView,
  Screen,
  Spinner,
  type Style,
  Text,
  TextInput,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { errorMessages, errorTitles } from '../services/errorTexts';
import { mergeAccounts } from '../services/mergeAccounts';
import { userMergeFailed, userMergeSuccess } from '../state/actions';

// German in every language.
const ERROR_TITLE = 'Fehler';
const ERROR_MESSAGE = 'Es ist ein Fehler aufgetreten.';
const SKIP_TEXT = 'Später';

/**
 * onMergeSuccess receives a function that leaves the screen and decides itself when to call it.
 * The skip link is shown unless showSkip is passed as false.
 */
interface Params {
  onMergeSuccess?: (leave: () => void) => unknown;
  onMergeSkip?: () => void;
  showSkip?: boolean;
}

function UserMergeScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  const { onMergeSuccess, onMergeSkip, showSkip = true } = getRouteParams<Params>({ route });
  const dispatch = useAppDispatch();
  const [customerId, setCustomerId] = useState('');
  const [animating, setAnimating] = useState(false);

  const merge = async () => {
    // Stops only the empty text; the number is otherwise handed on as typed.
    if (!customerId) {
      Alert.alert(ERROR_TITLE, getErrorMessage('EMPTY_FIELDS', errorMessages));
      return;
    }
    // Used in two places: called below for the verdict "done", and given to mergeAccounts along
    // with the number.
    const finish = async () => {
      dispatch(userMergeSuccess());
      // Until the joined account has loaded, the form must not invite a second try.
      await onMergeSuccess?.(() => leaveScreen(navigation));
    };
    setAnimating(true);
    const placed = await dispatch(mergeAccounts(customerId, finish));
    // Awaited, so the spinner stays until a promise returned by onMergeSuccess has settled.
    if (placed.verdict === 'done') await finish();
    else if (placed.verdict === 'unknown') showUnknown(placed.wait, { lookAt: 'nothing' });
    else if (placed.verdict === 'refused') {
      // The code goes to the store, while the failure selects the title and message that the
      // member reads.
      const { code, failure } = placed;
      dispatch(userMergeFailed(code));
      Alert.alert(getErrorTitle(failure, errorTitles), getErrorMessage(failure, errorMessages));
    } else Alert.alert(ERROR_TITLE, ERROR_MESSAGE);
    setAnimating(false);
  };

  // Taking the form away also rules out a second press during the request. The number lives in
  // this component's state, not in the input, so it is still there when the form returns after a
  // refusal.
  if (animating) {
    return (
      <Screen styleName="center">
        <Spinner size="large" />
      </Screen>
    );
  }
  return (
    <Screen>
      <KeyboardAwareScrollView>
        <View styleName="lg-gutter-vertical md-gutter-horizontal">
          <Heading>{I18n.t(ext('userMergeScreen.title'))}</Heading>
          <Text styleName="md-gutter-top">{I18n.t(ext('userMergeScreen.description'))}</Text>
        </View>
        <Divider styleName="line" />
        <TextInput
          {...style.textInputStyle}
          placeholder={I18n.t(ext('customerIdPlaceholder'))}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          value={customerId}
          onChangeText={setCustomerId}
        />
        <Divider styleName="line" />
        <View styleName="lg-gutter-vertical">
          <PelnaButton iconName="user_merge" onPress={merge}>
            <Text>{I18n.t(ext('userMergeScreen.mergeButtonText'))}</Text>
          </PelnaButton>
        </View>
        {showSkip ? (
          <Text styleName="h-center" onPress={() => onMergeSkip?.()}>
            {SKIP_TEXT}
          </Text>
        ) : null}
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** Joins the account to a customer account that the club already knows. */
export const UserMergeScreen = connectStyle(ext('UserMergeScreen'))(UserMergeScreenView);

/*
 * Explains in three steps how to earn points with Instagram posts, and lets the member link,
 * change or unlink their account name in the first. useInstagramName holds what is typed and
 * writes it to the profile; the name that counts as linked is read from the user in the store. The
 * screen calls the hook once and passes its result to the two parts that show or edit the name, so
 * both work on the same state. While a save runs, a spinner replaces the whole screen.
 */
import { type ReactNode, useState } from 'react';
import { useSelector } from 'react-redux';
import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { updateProfile } from '~/extensions/marivo.auth/app/services/profile';
import { getPelnaSettings, getUser } from '~/extensions/marivo.auth/app/state/selectors';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import {
  getErrorMessage,
  getErrorTitle,
} from '~/extensions/marivo.pelnova/app/services/requests/errorTexts';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Alert,
  connectStyle,
  Divider,
  EmptyStateView,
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
import { errorMessages, errorTitles } from '../shared/errorTexts';

const text = textsOf(ext('instagramPostingScreen'));

/** Keeps the member's name at Instagram with the profile. */
function useInstagramName() {
  const dispatch = useAppDispatch();
  const user = useSelector(getUser);
  // Read from the store on each render, so it changes when the stored user does and not while the
  // member types.
  const linkedName = user?.instagram_username;
  // The linked name is just the starting value; later changes of the user don't reach the field.
  const [name, setName] = useState(linkedName ?? '');
  const [isUpdating, setUpdating] = useState(false);
  const [isEditing, setEditing] = useState(false);

  // Takes the name as an argument because unlink has to save a value that the state of this render
  // doesn't hold yet.
  const save = async (next: string) => {
    setEditing(false);
    // An unchanged name closes the field without a request.
    if (next === linkedName) return;
    setUpdating(true);
    try {
      await dispatch(updateProfile({ instagram_username: next }, user));
    } catch (error) {
      // The error ends here, after the alert, so the line below the block runs in either case and
      // the spinner can't stay. The typed name is kept and shows up again when the field is next
      // opened.
      console.debug('The Instagram name could not be saved');
      Alert.alert(getErrorTitle(error, errorTitles), getErrorMessage(error, errorMessages));
    }
    setUpdating(false);
  };
  return {
    linkedName,
    name,
    setName,
    isUpdating,
    isEditing,
    edit: () => setEditing(true),
    save: () => save(name),
    // An empty name stands for no link. setName takes effect with the next render, so the save()
    // returned above would still send the old name; '' is therefore passed directly.
    unlink() {
      setName('');
      save('');
    },
  };
}

/**
 * Derived from the hook, so the parts below follow whatever it returns.
 */
type InstagramName = ReturnType<typeof useInstagramName>;

interface PartProps {
  account: InstagramName;
  style: Style;
}

/** A long name leaves room for the link beside it. */
const fitting = { flexShrink: 1, minWidth: 0 };

const LinkedName = ({ account, style }: PartProps) => (
  <>
    <View styleName="horizontal v-center md-gutter-vertical">
      <Text styleName="bold" style={[fitting, style.usernameTextStyle]}>
        {account.linkedName}
      </Text>
      <Text accessibilityRole="button" style={style.editTextStyle} onPress={account.edit}>
        {text('editText')}
      </Text>
    </View>
    <Text accessibilityRole="button" style={style.editTextStyle} onPress={account.unlink}>
      {text('unlinkText')}
    </Text>
  </>
);

/**
 * Serves for linking and for changing. When a member who is editing empties the field, the
 * placeholder reminds them of the name still linked; without a link it shows the general hint.
 */
const NameField = ({ account, style }: PartProps) => (
  <View styleName="sm-gutter-top">
    <TextInput
      {...style.textInputStyle}
      value={account.name}
      onChangeText={account.setName}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="done"
      placeholder={account.isEditing ? account.linkedName : text('placeholderText')}
      testID="instagram.name"
    />
    <Divider styleName="line md-gutter-bottom" />
    <PelnaButton fullWidth onPress={account.save} testID="instagram.save">
      <Text>{text(account.linkedName ? 'updateLinkButtonText' : 'linkButtonText')}</Text>
    </PelnaButton>
  </View>
);

/** The texts begin below one another, however wide the numbers are. */
const numberWidth = { minWidth: 46 };

interface StepProps {
  number: number;
  instruction: string;
  children?: ReactNode;
  style: Style;
}

const Step = ({ number, instruction, children, style }: StepProps) => (
  <View styleName="md-gutter-vertical">
    <View styleName="horizontal">
      <Heading style={[numberWidth, style.numberStyle]}>{`${number}.`}</Heading>
      <Text style={fitting}>{instruction}</Text>
    </View>
    {/* Beside the number, the field would be too narrow for its hint. */}
    {children}
  </View>
);

/**
 * The hook sits above the early returns, as React wants the same hooks on every render. It also
 * means the typed name outlives the spinner, which unmounts the field.
 */
function InstagramPostingScreenView({ style }: { style: Style }) {
  const settings = useSelector((state) => getPelnaSettings(state, 'instagram'));
  const account = useInstagramName();
  if (account.isUpdating) {
    return (
      <Screen styleName="center">
        <Spinner />
      </Screen>
    );
  }
  // Missing settings mean not enabled, but a group without enabled_for_app counts as enabled: just
  // an explicit false turns the screen off.
  if (!settings || settings.enabled_for_app === false) {
    return (
      <Screen>
        <EmptyStateView icon="error" message={text('notEnabled')} />
      </Screen>
    );
  }
  // The defaults keep the instruction in step 3 complete if the settings lack either value: 0
  // points and an empty page name.
  const { points: count = 0, page_name: pageName = '' } = settings;
  return (
    <Screen>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled">
        <View styleName="lg-gutter">
          <Heading styleName="md-gutter-bottom">{text('instagramTitle')}</Heading>
          <Step number={1} instruction={text('linkAccountInstruction')} style={style}>
            {account.linkedName && !account.isEditing ? (
              <LinkedName account={account} style={style} />
            ) : (
              <NameField account={account} style={style} />
            )}
          </Step>
          <Step number={2} instruction={text('postPictureInstruction')} style={style} />
          <Step
            number={3}
            instruction={text('tagUsInstruction', { count, pageName })}
            style={style}
          />
          <Text styleName="lg-gutter-top" style={style.requirementsTextStyle}>
            {text('requirementForPublicAccountText')}
          </Text>
          <Text style={style.requirementsTextStyle}>{text('requirementPostPerDayText')}</Text>
        </View>
      </KeyboardAwareScrollView>
    </Screen>
  );
}

/** Links the member's Instagram account, whose posts earn points. */
export const InstagramPostingScreen = loginRequired(
  connectStyle(ext('InstagramPostingScreen'))(InstagramPostingScreenView),
);

/*
 * Shows why an account is blocked and offers a logout button. The route's fraudStatus selects a
 * pair of text keys, and the texts are looked up from those while rendering. The button dispatches
 * the logout and does no navigation of its own.
 */
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, Screen, ScrollView, type Style, Text, Title, View } from '~/platform/kit';
import { useHiddenHeader } from '../components/useHiddenHeader';
import { ext } from '../const';
import { loginRequired } from '../guard/loginRequired';
import { logoutAction } from '../services/profile';

const text = textsOf(ext('fraudScreen'));

/**
 * Maps a status to the keys of its title and description, not to the texts themselves. A new
 * status needs an entry here and both texts in the translations.
 */
const TEXTS: Record<string, [title: string, description: string]> = {
  deleted_registered: ['userPreviouslyDeletedTitle', 'userPreviouslyDeletedDescription'],
  multiple_devices_used: ['multipleDevicesUsedTitle', 'multipleDevicesUsedDescription'],
};

const FITTED = { width: 'auto' };

function FraudScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const belowBar = useHiddenHeader(navigation);

  const { fraudStatus = '' } = getRouteParams<{ fraudStatus?: string }>({ route });
  // A status of "multiple_devices_used" gives its own two keys. A missing status becomes the empty
  // text, finds no entry like any unlisted one, and falls back to the general "title" and
  // "description".
  const [title, description] = TEXTS[fraudStatus] ?? ['title', 'description'];
  return (
    <Screen style={belowBar}>
      <ScrollView contentContainerStyle={style.container}>
        <View>
          <Title style={style.title}>{text(title)}</Title>
          <Text style={style.description}>{text(description)}</Text>
        </View>
        <PelnaButton
          styleName="general lg-pelna-button"
          buttonStyle={FITTED}
          onPress={() => dispatch(logoutAction())}
        >
          <Text style={style.buttonText}>{text('logoutButtonText')}</Text>
        </PelnaButton>
      </ScrollView>
    </Screen>
  );
}

/** Tells why the account is blocked; the only way on is the logout. */
export const FraudScreen = loginRequired(connectStyle(ext('FraudScreen'))(FraudScreenView));

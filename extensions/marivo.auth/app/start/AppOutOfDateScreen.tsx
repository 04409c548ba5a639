/*
 * Shows a title, a description and one button that opens the app store of the platform. The store
 * addresses come from the `application` settings in the state, read through a selector, so a
 * change of the settings also changes where the button leads. The texts are looked up under this
 * screen's own key, and the styles reach the view through connectStyle.
 */
import { useSelector } from 'react-redux';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { openURL } from '~/platform/device/links';
import { os } from '~/platform/device/system';
import { connectStyle, Heading, Screen, ScrollView, type Style, Text } from '~/platform/kit';
import { useHiddenHeader } from '../components/useHiddenHeader';
import { ext } from '../const';
import { getPelnaSettings } from '../state/selectors';

const text = textsOf(ext('appOutOfDateScreen'));

function AppOutOfDateScreenView({ navigation, style }: ScreenProps & { style: Style }) {
  const settings = useSelector((state) => getPelnaSettings(state, 'application'));
  const belowBar = useHiddenHeader(navigation);

  const openStore = () => {
    // Whatever is not Android gets the App Store address. The settings may still be absent, hence
    // the optional access.
    const storeUrl = os() === 'android' ? settings?.playstore_url : settings?.appstore_url;
    // Without an address a press opens nothing and leaves a warning in the console.
    if (storeUrl) openURL(storeUrl);
    else console.warn('No storeUrl given for redirecting the user directly to the app update');
  };
  return (
    <Screen style={belowBar}>
      <ScrollView contentContainerStyle={style.container}>
        <Heading style={style.title}>{text('title')}</Heading>
        <Text style={style.description}>{text('description')}</Text>
        <PelnaButton
          styleName="general lg-pelna-button"
          viewStyle={style.button}
          onPress={openStore}
        >
          <Text>{text('linkButtonText')}</Text>
        </PelnaButton>
      </ScrollView>
    </Screen>
  );
}

/** Leads to the store when the backend no longer serves this version. */
export const AppOutOfDateScreen = connectStyle(ext('AppOutOfDateScreen'))(AppOutOfDateScreenView);

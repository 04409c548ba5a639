/*
 * Has the member choose the country in which the app is used, saves it and loads the settings
 * again for it. The button starts `saveSelectedCountry`: when the app's language suits the
 * country, or the country names none, `finish` reloads and hands over to `onSetupCompleted`.
 * Otherwise an alert leads to a restart in the country's first language, and `finish` is the way
 * on only when that language can't be stored. The busy state is lifted wherever the member has to
 * act again.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { delay } from '~/extensions/marivo.pelnova/app/services/timing';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { composeNavigationStyles } from '~/extensions/trellik.navigation/app/services/HeaderStyles';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Alert,
  connectStyle,
  Icon,
  Screen,
  ScrollView,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { fetchAppSettings, fetchExtensionSettings } from '../services/loads';
import { hideShortcuts } from '../start/hideShortcuts';
import { changeAppLocale } from './changeAppLocale';
import { getCountries, getCountryFlag } from './countryNames';
import type { CountryInfo } from './getCurrentCountry';
import { SetupScreenConfig } from './SetupScreenConfig';
import { setCurrentCountry } from './syncCurrentCountry';

const text = textsOf(ext('setupScreen'));

/** So that the busy button is seen: the choice is final. */
const SAVE_DELAY = 1;

function useCountries(locale: string) {
  // Built once per mount and kept, because rows are compared with the chosen country by identity;
  // a rebuilt list could hold new objects and lose the mark.
  const [countries] = useState(() => {
    const codes = SetupScreenConfig.getAllowedCountryCodes();
    // `CountryList` takes empty codes as all countries; here they must mean none, hence the check.
    return codes.length > 0 ? getCountries(locale, codes) : [];
  });
  return countries;
}

/** Where the language can't be stored, the setup ends in the present one. */
function askForRestart(country: CountryInfo, locale: string, finish: () => void) {
  const restart = async () => {
    // A successful change restarts the app, so nothing needs to follow it; `finish` runs only on
    // false.
    if (!(await changeAppLocale(locale))) finish();
  };
  Alert.alert(text('restartTitle'), text('restartMessage', { country: country.name }), [
    { text: text('restartConfirmText'), onPress: restart },
  ]);
}

function SetupScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const locale = useSelector(getSelectedLocale) || 'de';
  const isOnline = useSelector(getIsInternetAvailable);
  const countries = useCountries(locale);
  const [selected, setSelected] = useState<CountryInfo>();
  const [isBusy, setIsBusy] = useState(false);

  useEffect(() => {
    navigation.setOptions({
      ...composeNavigationStyles(['solidify']),
      title: text('headerTitle'),
      headerTitleAlign: 'center',
      headerTitleStyle: style.headerTitle,
      headerShadowVisible: true,
      headerBackground: undefined,
      // An explicit null removes the header's back button; leaving the option out would keep the
      // default one.
      headerLeft: () => null,
    });
  }, [navigation, style]);

  /** The backend now answers for the chosen country. */
  const finish = async () => {
    setIsBusy(true);
    try {
      // Offline, the reload is skipped and the setup still completes.
      if (isOnline) {
        // Both requests run at once; the first failure leads to the alert, after which the member
        // can press the button again.
        await Promise.all([dispatch(fetchExtensionSettings()), dispatch(fetchAppSettings())]);
      }
    } catch {
      Alert.alert(text('refetchErrorTitle'), text('refetchErrorMessage'));
      setIsBusy(false);
      return;
    }
    dispatch(hideShortcuts());
    // The busy state stays on after success, since the callback takes over from here.
    getRouteParams<{ onSetupCompleted: () => void }>({ route }).onSetupCompleted();
  };

  const saveSelectedCountry = async (country: CountryInfo) => {
    setIsBusy(true);
    await delay(SAVE_DELAY);
    // The country must be saved before `finish`, whose requests are answered for it.
    if (!(await setCurrentCountry(country))) {
      Alert.alert(text('saveErrorTitle'), text('saveErrorMessage'));
      setIsBusy(false);
      return;
    }
    const locales = SetupScreenConfig.getCountriesConfig()[country.cca2]?.locales ?? [];
    // If AT lists "de" and "de-AT", an app in "de" finishes at once, while one in "en" is asked to
    // restart in "de", the first entry. A country without locales fits any language.
    if (locales.length === 0 || locales.includes(locale)) {
      await finish();
      return;
    }
    askForRestart(country, locales[0], finish);
    // The alert is not awaited, so the button is freed while the question is still open.
    setIsBusy(false);
  };

  return (
    <Screen>
      <ScrollView contentContainerStyle={style.container}>
        <View>
          <Text>{text('setupText')}</Text>
          <View style={style.countries}>
            {countries.map((country, index) => (
              <Touchable
                key={country.cca2}
                styleName="horizontal v-center space-between"
                style={index === 0 ? style.firstCountry : style.country}
                accessibilityRole="radio"
                aria-checked={country === selected}
                onPress={() => setSelected(country)}
              >
                <View styleName="horizontal v-center">
                  <Text style={style.flag}>{getCountryFlag(country.cca2)}</Text>
                  <Text style={style.name}>{country.name}</Text>
                </View>
                {country === selected ? <Icon name="checkbox-on" style={style.checked} /> : null}
              </Touchable>
            ))}
          </View>
          <Text>{text('description')}</Text>
        </View>
        <PelnaButton
          fullWidth
          viewStyle={style.button}
          disabled={!selected}
          loading={isBusy}
          onPress={() => selected && saveSelectedCountry(selected)}
        >
          <Text>{text('confirmButtonText')}</Text>
        </PelnaButton>
      </ScrollView>
    </Screen>
  );
}

/** At the first start: the country in which the app is used. */
export const SetupScreen = connectStyle(ext('SetupScreen'))(SetupScreenView);

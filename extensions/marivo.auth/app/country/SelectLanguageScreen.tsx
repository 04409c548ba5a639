/*
 * Lists the supported languages as radio rows and switches the app to the one the member confirms.
 * A press marks the row at once and opens an alert; confirming stores the language, updates the
 * account of a logged-in member and restarts the app, while cancelling puts the mark back on the
 * app's language. The mark is local state, apart from the store's locale, which is only read here.
 */
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { languageConfig } from '~/extensions/trellik.i18n/app/appLocale';
import { getSelectedLocale } from '~/extensions/trellik.i18n/app/state/selectors';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Alert,
  connectStyle,
  Screen,
  ScrollView,
  Spinner,
  type Style,
  Text,
  Touchable,
} from '~/platform/kit';
import { ext } from '../const';
import { loginRequired } from '../guard/loginRequired';
import { getUser, isAuthenticated } from '../state/selectors';
import { storeLocale } from './changeAppLocale';
import { updateUserLocale } from './updateUserLocale';

const text = textsOf(ext('selectLanguageScreen'));

function SelectLanguageScreenView({ navigation, route, style }: ScreenProps & { style: Style }) {
  const dispatch = useAppDispatch();
  const appLocale = useSelector(getSelectedLocale) ?? '';
  const isLoggedIn = useSelector(isAuthenticated);
  const user = useSelector(getUser);
  const [selectedLocale, setSelectedLocale] = useState(appLocale);
  const [loading, setLoading] = useState(false);

  const { title } = getRouteParams({ route });
  useEffect(() => {
    // Without one, a menu entry shows its own, and the screen none elsewhere.
    if (title) navigation.setOptions({ title });
  }, [navigation, title]);

  // Uses `storeLocale` rather than `changeAppLocale`, because the latter restarts right after
  // storing, before the account could be updated.
  const changeLocale = async (locale: string) => {
    setLoading(true);
    // The restart comes last, since the next start reads the stored language. If an earlier step
    // throws, the restart is skipped and the spinner goes away.
    try {
      await storeLocale(locale);
      if (isLoggedIn) await updateUserLocale(dispatch, user, locale, false);
      dispatch(restartApp());
    } catch (error) {
      console.warn('The language could not be stored', error);
    }
    setLoading(false);
  };

  const handleLocaleChangePress = (locale: string) => {
    // A press on the marked row asks nothing: with "de" marked, "de" returns here, while "en"
    // moves the mark and opens the alert.
    if (!locale || locale === selectedLocale) return;
    setSelectedLocale(locale);
    // Dismissing the alert, which Android allows by a tap outside, counts as cancelling, so
    // `onDismiss` resets the mark too.
    Alert.alert(
      text('alertConfirmText'),
      text('alertConfirmMessage'),
      [
        { text: text('alertConfirmButtonText'), onPress: () => changeLocale(locale) },
        { text: text('alertCancelButtonText'), onPress: () => setSelectedLocale(appLocale) },
      ],
      { cancelable: true, onDismiss: () => setSelectedLocale(appLocale) },
    );
  };

  // A supported language for which `text` gives nothing gets no row, as it would have no label.
  return (
    <Screen>
      <ScrollView>
        {loading ? <Spinner size="large" styleName="md-gutter-vertical" /> : null}
        {languageConfig.supported_languages
          .filter((key) => text(key))
          .map((locale) => (
            <Touchable
              key={locale}
              accessibilityRole="radio"
              aria-checked={locale === selectedLocale}
              style={style.container}
              onPress={() => handleLocaleChangePress(locale)}
            >
              <PelnaIcon
                defaultIcon={locale === selectedLocale ? 'checkbox-on' : 'checkbox-off'}
                style={{ iconStyle: style.icon }}
              />
              <Text style={style.text}>{text(locale)}</Text>
            </Touchable>
          ))}
      </ScrollView>
    </Screen>
  );
}

/** The language of the app, which takes effect through a restart. */
export const SelectLanguageScreen = loginRequired(
  connectStyle(ext('SelectLanguageScreen'))(SelectLanguageScreenView),
  false,
);

/*
 * Lists the languages on offer and switches the app to the one pressed. A press dispatches
 * setLocale, and the new locale comes back through the selector to move the tick.
 */
import { useSelector } from 'react-redux';
import { ext as applicationExt } from '~/extensions/trellik.application/app/const';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { connectStyle, EmptyStateView, ListView, Screen } from '~/platform/kit';
import { LanguageListItem } from '../components/LanguageListItem';
import { ext } from '../const';
import { I18n } from '../I18n';
import { setLocale } from '../state/actions';
import { getActiveLocales, getSelectedLocale } from '../state/selectors';

function SelectLanguageScreenView() {
  const dispatch = useAppDispatch();
  const locales = useSelector(getActiveLocales);
  const selectedLocale = useSelector(getSelectedLocale);

  function selectLocale(locale: string) {
    // Pressing the current language again dispatches nothing.
    if (locale && locale !== selectedLocale) dispatch(setLocale(locale));
  }

  // Only languages whose entry in the settings is exactly false are offered: { de: false, en: true
  // } lists 'de' alone, and no settings list none.
  if (locales.length === 0) {
    return (
      <Screen>
        <EmptyStateView
          title={I18n.t(applicationExt('emptyListTitle'))}
          message={I18n.t(applicationExt('emptyListMessage'))}
        />
      </Screen>
    );
  }
  // The array of locales stays the same when only the selection changes, so extraData carries the
  // selection.
  return (
    <Screen>
      <ListView
        data={locales}
        extraData={selectedLocale}
        keyExtractor={(locale: string) => locale}
        renderRow={(locale: string) => (
          <LanguageListItem
            locale={locale}
            active={locale === selectedLocale}
            onPress={selectLocale}
          />
        )}
      />
    </Screen>
  );
}

export const SelectLanguageScreen = connectStyle(ext('SelectLanguageScreen'))(
  SelectLanguageScreenView,
);

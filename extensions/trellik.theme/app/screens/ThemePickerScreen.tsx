/*
 * Lists the themes and lets the member pick one. The themes and the active one come from the
 * store. A pick dispatches `selectTheme` and then shows an alert whose single button restarts the
 * app.
 */
import { useSelector } from 'react-redux';
import { restartApp } from '~/extensions/trellik.application/app/state/actions';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Alert, connectStyle, PlainList, Screen } from '~/platform/kit';
import { ThemeListItem } from '../components/ThemeListItem';
import { ext } from '../const';
import { selectTheme } from '../state/actions';
import { getActiveTheme, getAllThemes } from '../state/selectors';
import type { Theme } from '../state/types';

function ThemePickerScreenView() {
  const dispatch = useAppDispatch();
  const themes = useSelector(getAllThemes);
  const activeTheme = useSelector(getActiveTheme);

  function pickTheme({ id }: Theme) {
    // A press on the active theme brings neither an action nor an alert.
    if (id === activeTheme?.id) return;
    dispatch(selectTheme(id));
    // The selection is already dispatched at this point; only the restart waits for the button.
    Alert.alert(I18n.t(ext('themeChangedAlertTitle')), I18n.t(ext('themeChangedAlertMessage')), [
      {
        text: I18n.t(ext('themeChangedAlertConfirmationButton')),
        onPress: () => dispatch(restartApp()),
      },
    ]);
  }

  // The checkbox depends on the active theme, which is not part of `data`, so `extraData` tells
  // the list when it changes.
  return (
    <Screen>
      <PlainList
        data={themes}
        extraData={activeTheme}
        renderItem={({ item }: { item: Theme }) => (
          <ThemeListItem theme={item} active={item.id === activeTheme?.id} onPress={pickTheme} />
        )}
      />
    </Screen>
  );
}

export const ThemePickerScreen = connectStyle(ext('ThemePickerScreen'))(ThemePickerScreenView);

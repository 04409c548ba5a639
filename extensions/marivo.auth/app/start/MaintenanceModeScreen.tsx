/*
 * Shows the translated title and description of the maintenance notice, without a button or link
 * of its own. While it is mounted it also runs the hook for the end of maintenance, which gets the
 * screen's navigation object.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { connectStyle, Screen, ScrollView, type Style, Text, Title } from '~/platform/kit';
import { useHiddenHeader } from '../components/useHiddenHeader';
import { ext } from '../const';
import { useEndOfMaintenance } from './useEndOfMaintenance';

/**
 * Both hooks take the navigation object, so a navigator has to mount this view.
 */
function MaintenanceModeScreenView({ navigation, style }: ScreenProps & { style: Style }) {
  const belowBar = useHiddenHeader(navigation);
  useEndOfMaintenance(navigation);
  return (
    <Screen style={belowBar}>
      <ScrollView contentContainerStyle={style.container}>
        <Title style={style.title}>{I18n.t(ext('maintenanceModeScreen.title'))}</Title>
        <Text style={style.description}>{I18n.t(ext('maintenanceModeScreen.description'))}</Text>
      </ScrollView>
    </Screen>
  );
}

/** All that is seen of the app while the backend is being worked on. */
export const MaintenanceModeScreen = connectStyle(ext('MaintenanceModeScreen'))(
  MaintenanceModeScreenView,
);

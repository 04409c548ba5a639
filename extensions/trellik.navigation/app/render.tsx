/*
 * Draws NavigationProvider with the app's screens, read at the call and not on import.
 */
import { type App, priorities, setPriority } from '~/platform/app-builder';
import { NavigationProvider } from './components/NavigationProvider';

export const render = setPriority(
  (app: App) => <NavigationProvider screens={app.getScreens()} />,
  priorities.NAVIGATION,
);

import { useSelector } from 'react-redux';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { isAuthenticated } from '../state/selectors';

/** Marks a screen for the login guard and keeps its content hidden while nobody is logged in. */
export function loginRequired(
  Screen: ScreenComponent,
  required = true,
  offlineModeCapable = false,
): ScreenComponent {
  function HandledScreen(props: object) {
    const isLoggedIn = useSelector(isAuthenticated);
    return required && !isLoggedIn ? null : <Screen {...props} />;
  }
  return Object.assign(HandledScreen, { loginRequired: required, offlineModeCapable });
}

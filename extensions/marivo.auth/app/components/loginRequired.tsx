import { createContext, useContext, useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { openLogin } from '../flow/openLogin';
import { getLoginScreenForApp } from '../login/loginScreens';
import { isAuthenticated } from '../state/selectors';

/** True below a login guard, which opens the login itself. */
export const IsGuarded = createContext(false);

function AskForLogin() {
  const loginScreen = useSelector(getLoginScreenForApp);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the screen opens
  useEffect(() => {
    // Not at once: only then does the navigator know the screen that the login is to lead back to.
    const timer = setTimeout(() => openLogin(loginScreen));
    return () => clearTimeout(timer);
  }, []);
  return null;
}

/** Marks a screen for the login guard and keeps its content hidden while nobody is logged in. */
export function loginRequired(
  Screen: ScreenComponent,
  required = true,
  offlineModeCapable = false,
): ScreenComponent {
  function HandledScreen(props: object) {
    const isLoggedIn = useSelector(isAuthenticated);
    // A logout must not open the login: the app is about to restart.
    const [isGuest] = useState(!isLoggedIn);
    const isGuarded = useContext(IsGuarded);
    if (!required || isLoggedIn) return <Screen {...props} />;
    return isGuest && !isGuarded ? <AskForLogin /> : null;
  }
  return Object.assign(HandledScreen, { loginRequired: required, offlineModeCapable });
}

import { createContext, type ReactNode, useContext, useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { Screen as KitScreen, useOnOpen } from '~/platform/kit';
import { getLoginScreenForApp } from '../login/loginScreens';
import { getMissingUser, isAuthenticated } from '../state/selectors';
import { handleUserAuthenticatedFlow, isSomethingDue } from './handleUserAuthenticatedFlow';
import { LogoutLink } from './LogoutLink';
import { MemberLoading } from './MemberLoading';
import { openLogin } from './openLogin';

/** True below a login guard, which opens the login and what follows it by itself. */
export const IsGuarded = createContext(false);

/** For the stack that holds the login: its own screens must show while something is due. */
export const layOutGuarded = ({ children }: { children: ReactNode }) => (
  <IsGuarded value={true}>{children}</IsGuarded>
);

/** Opens something over the screen that it stands in for. */
function Opener({ open }: { open: () => void }) {
  useOnOpen(() => {
    // Not at once: only then does the navigator know the screen that is to come back afterwards.
    const timer = setTimeout(open);
    return () => clearTimeout(timer);
  });
  return null;
}

function AskForLogin() {
  const loginScreen = useSelector(getLoginScreenForApp);
  return <Opener open={() => openLogin(loginScreen)} />;
}

const askForWhatIsDue = () => handleUserAuthenticatedFlow(true);

/**
 * Marks a screen for the login guard and keeps its content hidden while nobody is logged in, and
 * while the account is blocked or has to be completed first.
 */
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
    const isBarred = useSelector(
      (state: unknown) => required && isLoggedIn && !isGuarded && isSomethingDue(state),
    );
    const isUserMissing = useSelector(
      (state: unknown) =>
        required && getIsInternetAvailable(state) === true && getMissingUser(state) !== undefined,
    );
    if (isUserMissing) {
      return (
        <KitScreen>
          <MemberLoading />
          <LogoutLink />
        </KitScreen>
      );
    }
    if (isBarred) return <Opener open={askForWhatIsDue} />;
    if (!required || isLoggedIn) return <Screen {...props} />;
    return isGuest && !isGuarded ? <AskForLogin /> : null;
  }
  return Object.assign(HandledScreen, { loginRequired: required, offlineModeCapable });
}

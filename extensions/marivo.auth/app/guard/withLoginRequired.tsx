/*
 * Decides where a visitor is sent when a wrapped screen gets the focus, or when state that was
 * missing then arrives. The store is boiled down to a few flags, read both by the focus handling
 * and by the check after an update. A guest may end up at the login or the offline screen, a
 * member in the flow that follows a login. The wrapped screen is rendered whatever the outcome.
 */
import { connect } from 'react-redux';
import { setNavigationActiveShortcut } from '~/extensions/marivo.pelnova/app/state/actions';
import { getIsInternetAvailable } from '~/extensions/marivo.pelnova/app/state/selectors';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import {
  FocusTriggerBase,
  type FocusTriggerProps,
} from '~/extensions/trellik.navigation/app/components/FocusTriggerBase';
import { openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route, ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { ext } from '../const';
import { getLoginScreenForApp } from '../login/loginScreens';
import { getUser, hasPelnaSettings, isAuthenticated, isUserValid } from '../state/selectors';
import { handleModalScreens } from './handleModalScreens';
import { handleUserAuthenticatedFlow } from './handleUserAuthenticatedFlow';
import { IsGuarded } from './loginRequired';
import { openLogin } from './openLogin';

interface Props extends FocusTriggerProps {
  route?: Route;
  isLoggedIn: boolean;
  hasValidUser: boolean;
  hasSettings: boolean;
  isOnline: boolean;
  allScreensProtected: boolean;
  loginScreen: string;
  setNavigationActiveShortcut: typeof setNavigationActiveShortcut;
}

/**
 * The comparisons with true are strict: a connection that isn't known yet counts as offline, and a
 * missing setting leaves the app open to guests.
 */
const mapStateToProps = FocusTriggerBase.createMapStateToProps((state) => ({
  isLoggedIn: isAuthenticated(state),
  hasValidUser: isUserValid(getUser(state)),
  hasSettings: hasPelnaSettings(state),
  isOnline: getIsInternetAvailable(state) === true,
  allScreensProtected: getExtensionSettings(state, ext()).allScreensProtected === true,
  loginScreen: getLoginScreenForApp(state),
}));

/** Guards a screen each time it comes to the front: start gate, connection, login. */
export function withLoginRequired(Screen: ScreenComponent): ScreenComponent {
  // Has three values: true asks for the login, false rules it out, and undefined leaves it to the
  // shortcut and the settings. It is read once, at wrapping, so a mark set later has no effect.
  const { loginRequired } = Screen as { loginRequired?: boolean };

  class AuthComponent extends FocusTriggerBase<Props> {
    /** What decides may come late: the settings, the member's record, or the internet. */
    override componentDidUpdate(previous: Readonly<Props>) {
      super.componentDidUpdate(previous);
      const { navigation, navigationReady } = this.props;
      // Only a change from false to true counts. A record that arrives runs the guard once more;
      // later updates with the same record, or a lost connection, don't.
      const hasMore = (['hasSettings', 'hasValidUser', 'isOnline'] as const).some(
        (name) => this.props[name] && !previous[name],
      );
      const wasReady = navigationReady && previous.navigationReady;
      if (hasMore && wasReady && navigation.isFocused()) this.handleFocus();
    }

    override handleFocus() {
      if (!handleModalScreens()) return;
      const { isLoggedIn, isOnline, hasValidUser } = this.props;
      // A member who is offline stays on the screen. The run ends here for both, and
      // `componentDidUpdate` starts it again once the connection is back.
      if (!isOnline) {
        if (!isLoggedIn) openInModal('marivo.pelnova.OfflineModeScreen', { canGoBack: false });
        return;
      }
      this.props.setNavigationActiveShortcut(getRouteParams(this.props).shortcut);
      // A member without a valid record falls through both branches; the update that brings the
      // record comes back here.
      if (isLoggedIn && hasValidUser) handleUserAuthenticatedFlow(true);
      else if (!isLoggedIn && this.needsLogin()) {
        openLogin(this.props.loginScreen, getRouteParams(this.props).previousRoute);
      }
    }

    /**
     * False wins over everything, so a login screen in a closed app doesn't ask for itself: with
     * `loginRequired` false and `allScreensProtected` true the result is false. With no mark, a
     * protected shortcut is enough for true.
     */
    needsLogin() {
      if (loginRequired === false) return false;
      const { shortcut } = getRouteParams(this.props);
      const isProtected = shortcut?.settings?.trellikAuth?.protected === true;
      return loginRequired === true || isProtected || this.props.allScreensProtected;
    }

    override render() {
      return (
        <IsGuarded value={true}>
          <Screen {...this.props} />
        </IsGuarded>
      );
    }
  }
  return connect(mapStateToProps, { setNavigationActiveShortcut })(
    AuthComponent as ScreenComponent,
  );
}

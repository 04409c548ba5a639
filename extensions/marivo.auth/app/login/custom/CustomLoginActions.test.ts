/*
 * Runs the login logic without rendering it, through a small subclass, and starts the same login
 * twice at once to see that one request goes out.
 */
import { CustomLoginActions } from './CustomLoginActions';
import type { CustomLoginProps } from './types';

class Login extends CustomLoginActions {
  override renderContent() {
    return null;
  }
  /**
   * React applies no state to a screen that isn't mounted, so the change is merged here at once.
   */
  override setState(change: any) {
    const next = typeof change === 'function' ? change(this.state) : change;
    this.state = { ...this.state, ...next };
  }
}

test('a phone sign-in that reports its own steps before still gets its login sent, once', async () => {
  const loginWithConfig = jest.fn(async () => undefined);
  const onLoginSuccess = jest.fn();
  const props = { actions: { loginWithConfig }, onLoginSuccess } as unknown as CustomLoginProps;
  const screen = new Login(props);
  const query = { auth_method: 'sms_login' };
  // A lock built on this flag would turn both calls away.
  screen.setIsAuthenticating(true);
  await Promise.all([screen.performLogin(query), screen.performLogin(query)]);
  expect(loginWithConfig).toHaveBeenCalledTimes(1);
});

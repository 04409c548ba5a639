import { usableSettings } from './usableSettings';

test('settings of another kind than the app looks into are left out, one by one', () => {
  const groups = {
    auth: { attributes: true, signup_steps: [], setup_screen: false, login_screen_name: 'Email' },
    navigation: { tab_styles: {}, screens: 'x', tab_badges_enabled: true },
    loyalty: 'x',
    firebase: null,
    other: { list: 5 },
  };
  expect(usableSettings(groups)).toEqual({
    auth: { signup_steps: [], setup_screen: null, login_screen_name: 'Email' },
    navigation: { tab_badges_enabled: true },
    firebase: null,
    other: { list: 5 },
  });
});

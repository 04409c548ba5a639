/*
 * Checks that Facebook login on iOS depends on a configured reason for tracking, while Android
 * offers it without one.
 */
import { client } from '~/config/client';
import { device } from '~/platform/device/simulated-device';
import type { SettingsGroup } from '../state/settings';
import { isFacebookLoginEnabled } from './signInMethods';

jest.mock('~/config/client', () => ({ client: { languages: ['de'], reasons: { de: {} } } }));

test.each([
  ['android', undefined, true],
  ['ios', undefined, false],
  ['ios', 'Für Facebook.', true],
] as const)(
  'on %s with the reason %j for tracking, Facebook is offered: %s',
  (os, tracking, isOffered) => {
    device.set({ os });
    // Changes the one mocked object for each case, which works because the reason is read at every
    // call and not on import.
    Object.assign(client.reasons.de, { tracking });
    const settings = { enable_facebook_login: true } as SettingsGroup<'auth'>;
    const providers = { facebook: { enabled: true }, email: undefined };
    expect(isFacebookLoginEnabled(settings, { providers })).toBe(isOffered);
  },
);

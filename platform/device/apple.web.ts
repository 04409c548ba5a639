/*
 * Signs in with the simulated device's answer, whose fields replace the defaults because they are
 * spread last.
 */
import { answerSignIn } from '../device/simulated-device';
import type { AppleSignIn } from './apple';

export const signIn = async (): Promise<AppleSignIn> => ({
  user: 'apple',
  identityToken: null,
  fullName: null,
  ...answerSignIn<Partial<AppleSignIn>>('apple'),
});

import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ext } from '../const';
import { getRegisterScreenForApp } from '../login/loginScreens';
import { getMissingAuthData } from '../register/getMissingAuthData';
import { fetchExternalToken, fetchUserProfile } from '../services/loads';
import { pointsAccount } from '../services/pointsAccount';
import { memberAdmitted, userVerified } from '../state/actions';
import {
  getPelnaSettings,
  getUser,
  hasExternalTokenURL,
  isAdmitted,
  isUserFraudulent,
  isUserMergeable,
  isUserValid,
  isUserVerified,
} from '../state/selectors';

let isVerificationSkipped = false;
let isMergeSkipped = false;

/** The flow's own callbacks go on as after a login: they never hand over their arguments. */
const goOn = () => handleUserAuthenticatedFlow();

function areTermsRequired(state: unknown) {
  const accepted = getUser(state)?.accepted_tos_version;
  const current = getPelnaSettings(state, 'auth')?.current_tos_version ?? 0;
  return accepted === undefined || accepted === null || accepted < current;
}

type DueScreen = [route: string, params: object];

const createFraudScreen = (state: unknown): DueScreen => [
  ext('FraudScreen'),
  { fraudStatus: getUser(state)?.fraud_status ?? '' },
];

const createVerificationScreen = (): DueScreen => [
  ext('EmailVerificationScreen'),
  {
    onEmailVerificationDone: goOn,
    onEmailVerificationSkipped: () => {
      isVerificationSkipped = true;
      goOn();
    },
  },
];

const createCompletionScreen = (state: unknown): DueScreen => [
  getRegisterScreenForApp(state),
  {
    needsTos: areTermsRequired(state),
    signupMode: false,
    onVerificationSuccess: () => {
      getStore()!.dispatch(userVerified());
      goOn();
    },
  },
];

const createMergeScreen = (): DueScreen => [
  ext('UserMergeScreen'),
  {
    onMergeSuccess: async () => {
      const dispatch = getStore()!.dispatch as AppDispatch;
      // The joined account may bring points.
      dispatch(pointsAccount.performReload()).catch(() => undefined);
      // The accounts are joined, even if the new record can't be loaded.
      await dispatch(fetchUserProfile()).catch(() => undefined);
      goOn();
    },
    onMergeSkip: () => {
      isMergeSkipped = true;
      goOn();
    },
  },
];

const isVerificationRequired = (state: unknown) =>
  !isVerificationSkipped &&
  getPelnaSettings(state, 'auth')?.require_email_verification === true &&
  !isUserVerified(getUser(state));

const isCompletionRequired = (state: unknown) =>
  areTermsRequired(state) || Object.keys(getMissingAuthData(state)).length > 0;

/** The first screen that the account needs before the member may go on. */
function getDueScreen(state: unknown): DueScreen | undefined {
  if (isUserFraudulent(getUser(state))) return createFraudScreen(state);
  if (isVerificationRequired(state)) return createVerificationScreen();
  if (isCompletionRequired(state)) return createCompletionScreen(state);
  return !isMergeSkipped && isUserMergeable(state) ? createMergeScreen() : undefined;
}

/** Whether a logged-in member has to do something before protected screens may show. */
export const isSomethingDue = (state: unknown) =>
  !isAdmitted(state) && isUserValid(getUser(state)) && getDueScreen(state) !== undefined;

function doFirstTimeActions(state: unknown, dispatch: AppDispatch) {
  const messages = getExtension('marivo.messaging-center');
  if (!messages) return;
  if (hasExternalTokenURL(state)) dispatch(fetchExternalToken()).catch(() => undefined);
  const { requestPushPermission } = messages;
  if (typeof requestPushPermission === 'function') dispatch(requestPushPermission());
}

/**
 * One step after a login or at a screen's focus (`skipLoginDone`): opens what the account still
 * needs, one screen a call, and closes the login when nothing is left.
 */
export function handleUserAuthenticatedFlow(skipLoginDone = false) {
  const { dispatch, getState } = getStore()!;
  const state = getState();
  if (isAdmitted(state)) return;
  const due = getDueScreen(state);
  if (due) {
    const [route, params] = due;
    NavigationStacks.openStack(ext(), { ...params, canGoBack: false }, route);
    return;
  }
  if (!skipLoginDone) doFirstTimeActions(state, dispatch as AppDispatch);
  NavigationStacks.closeStack(ext());
  // Only now: a push or link that has waited opens above the screen that the login leads back to.
  dispatch(memberAdmitted());
}

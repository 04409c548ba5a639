import { getExtension } from '~/extensions/marivo.pelnova/app/services/getExtension';
import { NavigationStacks } from '~/extensions/trellik.navigation/app/services/NavigationStacks';
import type { AppDispatch } from '~/extensions/trellik.state/app/AppDispatch';
import { getStore } from '~/extensions/trellik.state/app/store';
import { ext } from '../const';
import { getRegisterScreenForApp } from '../login/loginScreens';
import { getMissingAuthData } from '../register/getMissingAuthData';
import { fetchExternalToken, fetchUserProfile } from '../services/loads';
import { userVerified } from '../state/actions';
import {
  getPelnaSettings,
  getUser,
  hasExternalTokenURL,
  isUserFraudulent,
  isUserMergeable,
  isUserVerified,
} from '../state/selectors';

let isComplete = false;
let isVerificationSkipped = false;
let isMergeSkipped = false;

/** The flow's own callbacks go on as after a login: they never hand over their arguments. */
const goOn = () => handleUserAuthenticatedFlow();

const open = (route: string, params: object) =>
  NavigationStacks.openStack(ext(), { ...params, canGoBack: false }, route);

function areTermsRequired(state: object) {
  const accepted = getUser(state)?.accepted_tos_version;
  const current = getPelnaSettings(state, 'auth')?.current_tos_version ?? 0;
  return accepted === undefined || accepted === null || accepted < current;
}

/** Opens the first screen that the account needs; true when one was due. */
function openDueScreen(state: object, dispatch: AppDispatch): boolean {
  const user = getUser(state);
  const settings = getPelnaSettings(state, 'auth');
  if (isUserFraudulent(user)) {
    open(ext('FraudScreen'), { fraudStatus: user?.fraud_status ?? '' });
    return true;
  }
  if (
    !isVerificationSkipped &&
    settings?.require_email_verification === true &&
    !isUserVerified(user)
  ) {
    open(ext('EmailVerificationScreen'), {
      onEmailVerificationDone: goOn,
      onEmailVerificationSkipped: () => {
        isVerificationSkipped = true;
        goOn();
      },
    });
    return true;
  }
  const needsTos = areTermsRequired(state);
  if (needsTos || Object.keys(getMissingAuthData(state)).length > 0) {
    open(getRegisterScreenForApp(state), {
      needsTos,
      signupMode: false,
      onVerificationSuccess: () => {
        dispatch(userVerified());
        goOn();
      },
    });
    return true;
  }
  if (!isMergeSkipped && isUserMergeable(state)) {
    open(ext('UserMergeScreen'), {
      onMergeSuccess: async () => {
        // The accounts are joined, even if the new record can't be loaded.
        await dispatch(fetchUserProfile()).catch(() => undefined);
        goOn();
      },
      onMergeSkip: () => {
        isMergeSkipped = true;
        goOn();
      },
    });
    return true;
  }
  return false;
}

function doFirstTimeActions(state: object, dispatch: AppDispatch) {
  const messages: any = getExtension('marivo.messaging-center');
  if (!messages) return;
  if (hasExternalTokenURL(state)) dispatch(fetchExternalToken()).catch(() => undefined);
  if (messages.requestPushPermission) dispatch(messages.requestPushPermission());
}

/**
 * One step after a login or at a screen's focus (`skipLoginDone`): opens what the account still
 * needs, one screen a call, and closes the login when nothing is left.
 */
export function handleUserAuthenticatedFlow(skipLoginDone = false) {
  if (isComplete) return;
  const { dispatch, getState } = getStore()!;
  if (openDueScreen(getState(), dispatch as AppDispatch)) return;
  isComplete = true;
  if (!skipLoginDone) doFirstTimeActions(getState(), dispatch as AppDispatch);
  NavigationStacks.closeStack(ext());
}

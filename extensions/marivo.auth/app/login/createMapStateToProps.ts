/*
 * Turns the Redux store into the props of a login screen. Both functions are factories: the first
 * gives a mapper that reads the state through selectors and then spreads the route's parameters
 * over the result, the second takes a screen's own actions and gives a mapper that binds them to
 * dispatch under the single prop `actions`.
 */
import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { getExtensionSettings } from '~/extensions/trellik.application/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';
import { isFirstLoad } from '~/platform/resource-store';
import type { OnboardingSlideRecord } from '../components/OnboardingSlide';
import { ext } from '../const';
import { setLoginScreenShown } from '../state/actions';
import {
  getCustomUserFields,
  getPelnaSettings,
  getSettingsResources,
  getUser,
  hasPelnaSettings,
  isAuthenticated,
} from '../state/selectors';
import { getRegisterScreenForApp } from './loginScreens';

/**
 * One shared array, because a new [] on each run would look like a changed prop to a shallow
 * comparison.
 */
const NO_SLIDES: OnboardingSlideRecord[] = [];

/** Route parameters win over what the store says. */
export const createMapStateToProps = () => (state: unknown, ownProps: { route?: Route }) => ({
  settings: getExtensionSettings(state, ext()),
  appSettings: getSettingsResources(state).appSettings,
  isUserAuthenticated: isAuthenticated(state),
  authExtensionSettings: getPelnaSettings(state, 'auth'),
  onboardingSlides: getPelnaSettings(state, 'application')?.onboarding_slides ?? NO_SLIDES,
  customUserFields: getCustomUserFields(state),
  hasSettings: hasPelnaSettings(state),
  extensionSettingsLoading: isFirstLoad(getSettingsResources(state).extensionSettings),
  registerScreen: getRegisterScreenForApp(state),
  user: getUser(state),
  ...getRouteParams(ownProps),
});

/**
 * setLoginScreenShown comes last in the spread, so it replaces a passed action of the same name.
 */
export const createMapDispatchToProps =
  (actions: ActionCreatorsMapObject = {}) =>
  (dispatch: Dispatch) => ({
    actions: bindActionCreators({ ...actions, setLoginScreenShown }, dispatch),
  });

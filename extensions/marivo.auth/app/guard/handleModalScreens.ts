import { getDeviceBuildNumber } from '~/extensions/marivo.pelnova/app/services/device/getDeviceInfo';
import { closeModal, openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { getStore } from '~/extensions/trellik.state/app/store';
import { os } from '~/platform/device/system';
import { ext } from '../const';
import { getCurrentCountry } from '../country/getCurrentCountry';
import { SetupScreenConfig } from '../country/SetupScreenConfig';
import { getPelnaSettings, hasPelnaSettings, isAuthenticated } from '../state/selectors';

let hasPassed = false;

const getPlatform = () => (os() === 'ios' ? 'ios' : 'android');

const isSetupDue = () =>
  SetupScreenConfig.isEnabled() &&
  getCurrentCountry() === '' &&
  SetupScreenConfig.getAllowedCountryCodes().length > 1;

const getBuild = () => Number(getDeviceBuildNumber());

/** Whether the settings that the app holds close it, unless its build is exempt. */
export function isMaintenanceDue(state: unknown): boolean {
  const maintenance = getPelnaSettings(state, 'application')?.maintenance_mode;
  const exempt: unknown[] = maintenance?.blacklist?.[getPlatform()] ?? [];
  return maintenance?.enabled === true && !exempt.includes(getBuild());
}

function isUpdateDue(state: unknown) {
  const version = getPelnaSettings(state, 'application')?.required_version;
  const build = getBuild();
  if (version?.enabled !== true) return false;
  if (version.condition === 'logged_in' && !isAuthenticated(state)) return false;
  if (version.condition === 'logged_out' && isAuthenticated(state)) return false;
  const required = version[getPlatform()];
  return Number.isInteger(required) && Number.isInteger(build) && Number(required) > build;
}

/**
 * Decides whether the app may be used in this run. False: a screen that blocks the app has just
 * been opened. Once passed, the gate never looks again; without settings it can't tell yet.
 */
export function handleModalScreens(): boolean {
  if (hasPassed) return true;
  const state = getStore()!.getState();
  if (isSetupDue()) {
    openInModal(ext('SetupScreen'), { onSetupCompleted: closeModal, canGoBack: false });
    return false;
  }
  if (isMaintenanceDue(state)) {
    openInModal(ext('MaintenanceModeScreen'), { canGoBack: false });
    return false;
  }
  if (isUpdateDue(state)) {
    openInModal(ext('AppOutOfDateScreen'), { canGoBack: false });
    return false;
  }
  hasPassed = hasPelnaSettings(state);
  return true;
}

/*
 * Holds the permission and position logic that a subclass combines with its own rendering. A check
 * asks for the permission, reads the position if it was granted, and then records the outcome
 * twice: in component state for the wrapped screen and in the store for the rest of the app. The
 * stored permission and prompt flag decide whether a refusal leads to an alert that offers another
 * way to allow it.
 */
import { Component } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  allowLocation,
  getLocationPermission,
} from '~/extensions/trellik.permissions/app/services/locationPermission';
import { type PermissionResult, RESULTS, request } from '~/platform/device/permissions';
import { getCurrentPosition, hasServicesEnabled, type Position } from '~/platform/device/position';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import {
  updateCurrentLocation,
  updateLocationPermission,
  updateSecondPromptStatus,
} from '../state/actions';
import type { LocationPermission } from '../state/reducer';
import { getLocationPermissionStatus } from '../state/selectors';

export interface CurrentLocationBaseProps {
  permissionStatus: LocationPermission;
  updateCurrentLocation: typeof updateCurrentLocation;
  updateLocationPermission: typeof updateLocationPermission;
  updateSecondPromptStatus: typeof updateSecondPromptStatus;
  /** Of the screen around. */
  navigation?: { isFocused?(): boolean };
}

export interface CurrentLocationState {
  /** Absent until the first check has ended; null when there is no position to be had. */
  currentLocation?: Position | null;
}

/**
 * In milliseconds: wait up to 15 seconds, and accept a position that is up to an hour old.
 */
const FIX = { enableHighAccuracy: false, timeout: 15_000, maximumAge: 3_600_000 };

/** Reads the member's position, and talks about a permission that was refused twice. */
export abstract class CurrentLocationBase<
  Props extends CurrentLocationBaseProps = CurrentLocationBaseProps,
> extends Component<Props, CurrentLocationState> {
  static mapStateToProps = (state: unknown) => ({
    permissionStatus: getLocationPermissionStatus(state),
  });
  static mapDispatchToProps = {
    updateCurrentLocation,
    updateLocationPermission,
    updateSecondPromptStatus,
  };

  override state: CurrentLocationState = {};
  private isGone = false;

  override componentDidMount() {
    this.isGone = false;
  }

  override componentWillUnmount() {
    this.isGone = true;
  }

  /** Asks for the permission, then for the position. Never rejects: without a position it gives nothing. */
  checkPermissionStatus = () => this.readPosition(() => request(getLocationPermission()));

  /** The same for members who want to allow it now, which may take the phone's settings. */
  protected allowPosition = () => this.readPosition(allowLocation);

  private async readPosition(ask: () => Promise<PermissionResult>): Promise<Position | undefined> {
    try {
      const result = await ask();
      // The await keeps a rejection inside this try block; a bare return would pass it on to the
      // caller.
      if (result === RESULTS.GRANTED) return await this.getCurrentPosition();
      // Answers outside RESULTS are ignored and leave both state and store as they were.
      if (Object.values(RESULTS).includes(result)) this.handleLocationPermissionDenied();
    } catch (error) {
      console.debug('permission error: ', error);
      this.setState({ currentLocation: null });
    }
    return undefined;
  }

  /**
   * Called below without arguments; a subclass overrides it to fill in the texts and the action of
   * the first button.
   */
  promptForLocationPermission(message = '', buttonText = '', onPress?: () => void) {
    Alert.alert(I18n.t(ext('locationPermissionsPrompt')), message, [
      { text: buttonText, onPress },
      { text: I18n.t(ext('cancelLocationPermissions')) },
    ]);
  }

  /**
   * Switched-off location services and a failed or late reading end like a refusal, so a stored
   * "denied" can also mean that the permission exists but no position came.
   */
  private async getCurrentPosition() {
    const fix = (await hasServicesEnabled())
      ? await getCurrentPosition(FIX).catch(() => undefined)
      : undefined;
    if (fix) this.handleLocationPermissionGranted(fix);
    else this.handleLocationPermissionDenied();
    return fix;
  }

  /**
   * The store gets the two coordinates, the component state the whole position.
   */
  private handleLocationPermissionGranted(currentLocation: Position) {
    const { longitude, latitude } = currentLocation.coords;
    this.props.updateCurrentLocation({ longitude, latitude });
    this.setState({ currentLocation });
    this.updatePermissionIfChanged(RESULTS.GRANTED);
  }

  private handleLocationPermissionDenied() {
    this.setState({ currentLocation: null });
    this.updatePermissionIfChanged(RESULTS.DENIED);
  }

  /** The answer may come when the member is elsewhere, where nobody has asked for a position. */
  private isInFront() {
    // Just an explicit false from isFocused counts as elsewhere; without navigation the component
    // counts as in front while it is mounted.
    return !this.isGone && this.props.navigation?.isFocused?.() !== false;
  }

  private updatePermissionIfChanged(result: 'granted' | 'denied') {
    const { permissionStatus, updateLocationPermission, updateSecondPromptStatus } = this.props;
    const { permission, secondPrompt } = permissionStatus;
    if (permission !== result) {
      updateLocationPermission(result);
      // A changed answer starts the count again, so after a grant it takes two new refusals to
      // prompt.
      if (secondPrompt) updateSecondPromptStatus(false);
    } else if (result === RESULTS.DENIED && !secondPrompt && this.isInFront()) {
      // The flag is set before the alert, so a refusal that follows from its button does not open
      // it again. A refusal out of sight skips both and leaves the prompt for a later one.
      updateSecondPromptStatus(true);
      this.promptForLocationPermission();
    }
  }
}

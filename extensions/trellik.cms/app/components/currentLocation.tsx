/*
 * Wraps a screen with a position and a function that asks for it. A check reads the permission,
 * prompts where that makes sense, and ends in readPosition or handleDenied, which both pass
 * through recordDecision. The position lives in the wrapper's own state, while the decision and
 * the secondPrompt flag live in the store and so outlast the screen. The Android alert leads back
 * into the same check.
 */
import { Component } from 'react';
import { connect } from 'react-redux';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { checkPermissions } from '~/extensions/trellik.permissions/app/services/checkPermissions';
import {
  allowLocation,
  getLocationPermission,
} from '~/extensions/trellik.permissions/app/services/locationPermission';
import { requestPermissions } from '~/extensions/trellik.permissions/app/services/requestPermissions';
import { openSettings, RESULTS } from '~/platform/device/permissions';
import { getCurrentPosition, type Position } from '~/platform/device/position';
import { os } from '~/platform/device/system';
import { Alert } from '~/platform/kit';
import { ext } from '../const';
import { updateLocationPermission, updateSecondPromptStatus } from '../state/actions';
import { PermissionStatus } from '../state/actionTypes';
import type { LocationPermission } from '../state/reducer';
import { getLocationPermissionStatus } from '../state/selectors';

/** What the wrapped screen gets. */
export interface CurrentLocationProps {
  currentLocation?: Position;
  /** Asks for the permission where that is possible, then for the position. */
  checkPermissionStatus?: () => void;
}

interface Props {
  permissionStatus: LocationPermission;
  updateLocationPermission: typeof updateLocationPermission;
  updateSecondPromptStatus: typeof updateSecondPromptStatus;
  navigation?: { isFocused?(): boolean };
}

/** Lets a screen ask for the member's position. Nothing is asked before the screen wants it. */
export function currentLocation(Screen: ScreenComponent): ScreenComponent {
  class WithCurrentLocation extends Component<Props, { currentLocation?: Position }> {
    override state: { currentLocation?: Position } = {};
    /**
     * Awaited calls can end after the screen has closed; isInFront reads this so that no alert
     * opens then.
     */
    private isGone = false;

    override componentDidMount() {
      this.isGone = false;
    }

    override componentWillUnmount() {
      this.isGone = true;
    }

    checkPermissionStatus = async () => {
      // On Android a recorded approval counts as decided too. If the permission is later taken
      // away, the next check records the denial without a prompt, and the one after that offers
      // the alert.
      const { permission: decided } = this.props.permissionStatus;
      const status = await checkPermissions(getLocationPermission());
      if (status === RESULTS.GRANTED) return this.readPosition();
      if (status === RESULTS.BLOCKED) return this.handleDenied();
      // Any other status leaves both the position and the recorded decision as they were.
      if (status !== RESULTS.DENIED) return undefined;
      // Android would ask at every visit.
      if (os() !== 'ios' && decided) return this.handleDenied();
      return this.askForPermission();
    };

    private async askForPermission() {
      const permission = getLocationPermission();
      const results = await requestPermissions(permission);
      // Without results there is no answer to record, so the next check may ask again.
      if (!results) return;
      if (results[permission] === RESULTS.GRANTED) await this.readPosition();
      else this.handleDenied();
    }

    private async readPosition() {
      try {
        this.setState({ currentLocation: await getCurrentPosition() });
      } catch {
        // A position that cannot be read counts as a refusal, even though the permission is
        // granted.
        this.handleDenied();
        return;
      }
      // Stands outside the try, so that an error while recording an approval is not turned into a
      // denial.
      this.recordDecision(true);
    }

    private handleDenied() {
      // Drops a position from an earlier check, so the screen does not go on using it after a
      // refusal.
      this.setState({ currentLocation: undefined });
      this.recordDecision(false);
    }

    private recordDecision(isGranted: boolean) {
      // These shadow the imported action creators. The props are bound by connect and dispatch;
      // the imports would just return an action.
      const { permissionStatus, updateLocationPermission, updateSecondPromptStatus } = this.props;
      const permission = isGranted ? PermissionStatus.APPROVED : PermissionStatus.DENIED;
      // A changed decision resets the flag, which earns one later alert. With refusals in a row,
      // the first stores denied and false, the second sets true and opens the alert, and the third
      // does nothing.
      if (permission !== permissionStatus.permission) {
        updateLocationPermission(permission);
        updateSecondPromptStatus(false);
      } else if (!isGranted && !permissionStatus.secondPrompt && this.isInFront()) {
        updateSecondPromptStatus(true);
        this.promptForLocationPermission();
      }
    }

    /** The answer may come when the member is elsewhere, where nobody has asked for a position. */
    private isInFront() {
      // Only an explicit false counts as behind another screen; without isFocused the screen is
      // taken to be in front. A refusal that arrives behind leaves secondPrompt false, so a later
      // check can still offer the alert.
      return !this.isGone && this.props.navigation?.isFocused?.() !== false;
    }

    private promptForLocationPermission() {
      const isIos = os() === 'ios';
      const message = isIos ? 'iosLocationPermissionDisabled' : 'androidLocationPermissionDisabled';
      const button = isIos ? 'iosLocationPermissionSettings' : 'androidLocationPermissionEnable';
      Alert.alert(I18n.t(ext('locationPermissionsPrompt')), I18n.t(ext(message)), [
        {
          text: I18n.t(ext(button)),
          onPress: isIos ? () => openSettings() : () => this.requestPermissionAndroid(),
        },
        { text: I18n.t(ext('cancelLocationPermissions')) },
      ]);
    }

    /**
     * A failed request is ignored because the check that follows reads the actual status. A second
     * refusal finds secondPrompt set and opens no further alert.
     */
    private async requestPermissionAndroid() {
      await allowLocation({
        title: I18n.t(ext('androidLocationPermissionTitle')),
        message: I18n.t(ext('androidLocationPermissionMessage')),
        buttonPositive: I18n.t(ext('androidLocationPermissionEnable')),
      }).catch(() => undefined);
      await this.checkPermissionStatus();
    }

    override render() {
      return (
        <Screen
          {...this.props}
          currentLocation={this.state.currentLocation}
          checkPermissionStatus={this.checkPermissionStatus}
        />
      );
    }
  }

  return connect((state) => ({ permissionStatus: getLocationPermissionStatus(state) }), {
    updateLocationPermission,
    updateSecondPromptStatus,
  })(WithCurrentLocation);
}

import { connect } from 'react-redux';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import type { Position } from '~/platform/device/position';
import { ext } from '../const';
import { CurrentLocationBase } from './CurrentLocationBase';

/** What the wrapped component gets. */
export interface CurrentLocationProps {
  /** Absent until the first check has ended; null when there is no position to be had. */
  currentLocation?: Position | null;
  checkPermissionStatus?: () => Promise<Position | undefined>;
}

/** Lets a component ask for the member's position. Nothing is asked before it wants it. */
export function CurrentLocation(Wrapped: ScreenComponent): ScreenComponent {
  class WithCurrentLocation extends CurrentLocationBase {
    override promptForLocationPermission() {
      super.promptForLocationPermission(
        I18n.t(ext('androidLocationPermissionDisabled')),
        I18n.t(ext('androidLocationPermissionEnable')),
        this.allowPosition,
      );
    }

    override render() {
      return (
        <Wrapped
          {...this.props}
          currentLocation={this.state.currentLocation}
          checkPermissionStatus={this.checkPermissionStatus}
        />
      );
    }
  }
  return connect(
    CurrentLocationBase.mapStateToProps,
    CurrentLocationBase.mapDispatchToProps,
  )(WithCurrentLocation);
}

/*
 * Wraps a screen so that a screen view is dispatched when it comes to the front. The detection of
 * focus is inherited from `FocusTriggerBase`, together with the state mapping it needs; the
 * wrapper adds the choice of the title and passes its props on to the screen.
 */
import { connect } from 'react-redux';
import {
  FocusTriggerBase,
  type FocusTriggerProps,
} from '~/extensions/trellik.navigation/app/components/FocusTriggerBase';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route, ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { triggerScreenView } from '../state/actions';

interface Props extends FocusTriggerProps {
  route?: Route;
  triggerScreenView: typeof triggerScreenView;
}

/** Reports a screen view, under the screen's title, each time the screen comes to the front. */
export function withScreenTracking(Screen: ScreenComponent): ScreenComponent {
  class ScreenWithTracking extends FocusTriggerBase<Props> {
    override handleFocus() {
      const { shortcut, title } = getRouteParams(this.props);
      // With `||` an empty shortcut title also gives way to the route's title; if both are
      // missing, nothing is reported.
      const shownTitle = shortcut?.title || title;
      if (shownTitle) this.props.triggerScreenView(shownTitle);
    }

    override render() {
      return <Screen {...this.props} />;
    }
  }
  const mapStateToProps = FocusTriggerBase.createMapStateToProps();
  return connect(mapStateToProps, { triggerScreenView })(ScreenWithTracking as ScreenComponent);
}

/*
 * Wraps a list screen in three layers: the store outside, then the theme's style, then the
 * position right around the screen. What the store supplies passes through the other two on its
 * way in.
 */
import { connect } from 'react-redux';
import type { ActionCreatorsMapObject } from 'redux';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import type { CollectionState } from '~/platform/resource-store';
import { currentLocation } from '../components/currentLocation';
import { createMapDispatchToProps, createMapStateToProps } from './contentProps';

interface Options {
  /** The screen's entry in the theme. */
  styleName: string;
  /** The screen's lists by category. */
  selectCollections: (state: unknown) => Record<string, CollectionState> | undefined;
  /**
   * Spread last, so its props replace those of the same name from createMapStateToProps.
   */
  selectMore?: (state: unknown) => object;
  /**
   * Here the order is reversed: `find`, `next`, `clear` and `setScreenState` win over actions of
   * the same name.
   */
  actions?: ActionCreatorsMapObject;
}

/** Makes a screen of a class that derives from `CmsListScreen`. */
export function connectContentList(
  Screen: ScreenComponent,
  { styleName, selectCollections, selectMore, actions }: Options,
): ScreenComponent {
  const mapStateToProps = createMapStateToProps(selectCollections);
  return connect(
    (state: unknown, ownProps: object) => ({
      ...mapStateToProps(state, ownProps),
      ...selectMore?.(state),
    }),
    createMapDispatchToProps(actions),
  )(connectStyle(styleName)(currentLocation(Screen)));
}

import { connect } from 'react-redux';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import { FavoritesListScreen } from './FavoritesListScreen';

interface Options {
  /** The screen's entry in the theme. */
  styleName: string;
  schema: string;
  /** By id, what needs no loading. Lists by category hold none: each visit asks for all anew. */
  selectLoaded: (state: unknown) => object;
}

/** Makes a screen of a class that derives from `FavoritesListScreen`. */
export const connectFavoritesList = (
  Screen: ScreenComponent,
  { styleName, schema, selectLoaded }: Options,
): ScreenComponent =>
  connect(
    FavoritesListScreen.createMapStateToProps(schema, selectLoaded),
    FavoritesListScreen.createMapDispatchToProps(),
  )(connectStyle(styleName)(Screen));

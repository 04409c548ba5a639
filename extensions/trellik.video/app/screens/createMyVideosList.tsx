/*
 * Makes a favorites screen class for a given layout. The base class supplies the favorites, and
 * renderList passes them on with the shared row settings.
 */
import {
  FavoritesListScreen,
  type FavoritesListScreenProps,
} from '~/extensions/trellik.favorites/app/screens/FavoritesListScreen';
import type { CompactListLayout } from '~/extensions/trellik.layouts/app/components/CompactListLayout';
import type { OverlayProps } from '~/extensions/trellik.layouts/app/components/ItemImage';
import { VIDEOS_SCHEMA } from '../const';
import { videoRows } from '../services/videoRows';
import type { Video } from '../state/types';

/** The videos that the member has marked, in a layout of their own. */
export const createMyVideosList = (
  Layout: typeof CompactListLayout,
  layoutProps: OverlayProps = {},
) =>
  class MyVideosList extends FavoritesListScreen {
    constructor(props: FavoritesListScreenProps) {
      super(props);
      // Sets the whole state, so loading is undefined until something sets it; renderList turns
      // that into false.
      this.state = { schema: VIDEOS_SCHEMA };
    }

    /**
     * layoutProps come after videoRows and win where both name a prop.
     */
    override renderList(favorites: Video[]) {
      return (
        <Layout
          {...videoRows}
          {...layoutProps}
          data={favorites}
          loading={Boolean(this.state.loading)}
        />
      );
    }
  };

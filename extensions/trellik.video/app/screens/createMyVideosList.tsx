import type { ComponentType } from 'react';
import {
  FavoritesListScreen,
  type FavoritesListScreenProps,
} from '~/extensions/trellik.favorites/app/screens/FavoritesListScreen';
import { VIDEOS_SCHEMA } from '../const';
import { videoRows } from '../services/videoRows';
import type { Video } from '../state/types';

/** The videos that the member has marked, in a layout of their own. */
export const createMyVideosList = (Layout: ComponentType<any>, layoutProps: object = {}) =>
  class MyVideosList extends FavoritesListScreen {
    constructor(props: FavoritesListScreenProps) {
      super(props);
      this.state = { schema: VIDEOS_SCHEMA };
    }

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

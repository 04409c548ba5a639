/*
 * Makes a category screen class for a given layout. The base class brings the data, the loading
 * props and the refresh; this class adds the schema, the row settings and what an empty list
 * shows.
 */
import { ext as application } from '~/extensions/trellik.application/app/const';
import {
  CmsListScreen,
  type CmsListScreenProps,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { CompactListLayout } from '~/extensions/trellik.layouts/app/components/CompactListLayout';
import type { OverlayProps } from '~/extensions/trellik.layouts/app/components/ItemImage';
import { VIDEOS_SCHEMA } from '../const';
import { videoRows } from '../services/videoRows';
import type { Video } from '../state/types';

/** All videos of a category, in a layout of their own. */
export const createVideosList = (
  Layout: typeof CompactListLayout,
  layoutProps: OverlayProps = {},
) =>
  class VideosList extends CmsListScreen {
    constructor(props: CmsListScreenProps) {
      super(props);
      // Spreading keeps the state that the base constructor has set and changes the schema alone.
      this.state = { ...this.state, schema: VIDEOS_SCHEMA };
    }

    /**
     * Later props win: layoutProps can override videoRows, getLoadProps can override both, and the
     * empty state settings override them all.
     */
    override renderList(data: Video[]) {
      return (
        <Layout
          {...videoRows}
          {...layoutProps}
          data={data}
          {...this.getLoadProps()}
          emptyStateIconName="error"
          emptyStateMessage={I18n.t(application('preview.noContentErrorMessage'))}
          emptyStateAction={this.refreshData}
        />
      );
    }
  };

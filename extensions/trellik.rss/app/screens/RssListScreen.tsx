import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import {
  RemoteDataListScreen,
  type RemoteDataListScreenProps,
} from '~/extensions/trellik.application/app/screens/RemoteDataListScreen';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { EmptyStateView } from '~/platform/kit';
import { isError } from '~/platform/resource-store';
import { ext } from '../const';
import { loadFeed, loadNextFeedPage } from '../state/actions';
import type { FeedItem } from '../state/types';

export interface RssListScreenProps extends RemoteDataListScreenProps<FeedItem> {
  feedUrl?: string;
  /** The menu entry that names the feed's address. */
  shortcutId: string;
  loadFeed(schema: string, tag: string, shortcutId: string): Promise<unknown>;
  loadNextFeedPage(feed?: FeedItem[]): void;
}

export interface RssListScreenState {
  /** The type of the feed's items. */
  schema: string;
  tag: string;
}

/** Base of the screens that list an outside feed. */
export class RssListScreen extends RemoteDataListScreen<RssListScreenProps, RssListScreenState> {
  static createMapDispatchToProps =
    (actions: ActionCreatorsMapObject = {}) =>
    (dispatch: Dispatch) =>
      bindActionCreators({ ...actions, loadFeed, loadNextFeedPage }, dispatch);

  /** A feed that fails is asked for again by the member, or at the next visit. */
  override componentDidUpdate(previous: RssListScreenProps) {
    if (!isError(this.props.data)) super.componentDidUpdate(previous);
  }

  override fetchData() {
    const { feedUrl, loadFeed, shortcutId } = this.props;
    const { schema, tag } = this.state;
    // A failure shows in the feed.
    if (feedUrl) loadFeed(schema, tag, shortcutId).catch(() => undefined);
  }

  override loadMore() {
    this.props.loadNextFeedPage(this.props.data);
  }

  override shouldRenderPlaceholderView(data?: FeedItem[]) {
    return !this.props.feedUrl || super.shouldRenderPlaceholderView(data);
  }

  override renderPlaceholderView(data?: FeedItem[]) {
    if (this.props.feedUrl) return super.renderPlaceholderView(data);
    return (
      <EmptyStateView
        icon="error"
        message={I18n.t(ext('noUrlMessage'))}
        style={this.props.style?.emptyState}
      />
    );
  }
}

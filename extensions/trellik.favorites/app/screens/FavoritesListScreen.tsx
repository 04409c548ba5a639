/*
 * Lists the marked records of one schema and fetches them when some are not in the store yet. The
 * two static makers turn the store into props, while the state holds the schema and how the last
 * load went. Mounting starts a load if one is needed, and each render then picks a failure view,
 * an empty view, a spinner or the list.
 */
import { Component, type ReactNode } from 'react';
import { type ActionCreatorsMapObject, bindActionCreators, type Dispatch } from 'redux';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import { bindMethods } from '~/extensions/trellik.application/app/services/bindMethods';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { EmptyStateView, ListView, Screen, Spinner, type Style } from '~/platform/kit';
import { getRecords } from '~/platform/resource-store';
import { ext } from '../const';
import { type FavoriteEntry, fetchFavoritesData } from '../state/actions';
import { getFavoriteCollection } from '../state/selectors';

/**
 * One shared array, so that the prop stays the same object from one store change to the next and
 * does not cause a render by itself.
 */
const NO_FAVORITES: FavoriteEntry[] = [];

export interface FavoritesListScreenProps extends ScreenProps {
  /** The marked records that are loaded, in the order of marking. */
  favorites: unknown[];
  favoriteCollection: FavoriteEntry[];
  itemsLoaded: boolean;
  fetchFavoritesData(schema: string, favorites: FavoriteEntry[]): Promise<unknown>;
  style: Style;
}

export interface FavoritesListScreenState {
  schema: string;
  loading?: boolean;
  hasFailed?: boolean;
}

/** Base of the screens that list what the member has marked. A subclass names the schema. */
export class FavoritesListScreen<
  Props extends FavoritesListScreenProps = FavoritesListScreenProps,
  State extends FavoritesListScreenState = FavoritesListScreenState,
> extends Component<Props, State> {
  /** The selector gives a record with a key for each record that needs no loading. */
  static createMapStateToProps =
    (schema: string, selector: (state: unknown) => object) => (state: unknown) => {
      const favoriteCollection = getFavoriteCollection(schema, state) ?? NO_FAVORITES;
      const ids = favoriteCollection.map(({ id }) => id);
      const loaded = selector(state);
      // With ids 1 and 2 marked and only 1 a key of `loaded`, `itemsLoaded` is false. With nothing
      // marked it is true, so an empty list starts no load.
      return {
        favoriteCollection,
        favorites: getRecords<unknown>(schema, state, ids),
        itemsLoaded: ids.every((id) => id in loaded),
      };
    };

  static createMapDispatchToProps =
    (actions: ActionCreatorsMapObject = {}) =>
    (dispatch: Dispatch) =>
      bindActionCreators({ ...actions, fetchFavoritesData }, dispatch);

  /** A subclass that has it offers it while nothing is marked. */
  refreshData?(): void;

  /**
   * Methods are handed on as bare callbacks and need `this` bound to them. The state is left to
   * the subclass, which must set it before the first render reads it.
   */
  constructor(props: Props) {
    super(props);
    bindMethods(this);
  }

  override componentDidMount() {
    if (!this.props.itemsLoaded) this.loadFavorites();
  }

  /**
   * Catches a failed load and keeps it in the state, so callers need not handle a rejection. A
   * retry comes through here again and clears the flag first.
   */
  async loadFavorites() {
    const { favoriteCollection, fetchFavoritesData } = this.props;
    this.setState({ loading: true, hasFailed: false });
    try {
      // Asks for all marked records, not just the missing ones.
      await fetchFavoritesData(this.state.schema, favoriteCollection);
    } catch {
      this.setState({ hasFailed: true });
    }
    this.setState({ loading: false });
  }

  /**
   * Draws one row. The base draws none, so a subclass has to override it.
   */
  renderFavorite(_item: unknown): ReactNode {
    return null;
  }

  /** Without the records there is nothing to list, though the marks are there. */
  renderUnavailable(favorites: unknown[]): ReactNode {
    // Null hands over to `renderList`, which shows the records or the spinner.
    if (favorites.length > 0 || this.state.loading) return null;
    // Must come before the empty view, since a failed load leaves no records either and would look
    // like a list without marks.
    if (this.state.hasFailed) return <LoadFailedView onRetry={this.loadFavorites} />;
    return (
      <EmptyStateView
        icon="add-to-favorites-on"
        message={I18n.t(ext('noFavoritesMessage'))}
        onRetry={this.refreshData}
      />
    );
  }

  renderList(favorites: unknown[]): ReactNode {
    // While loading, the spinner also takes the place of records that are already there.
    if (this.state.loading) return <Spinner styleName="md-gutter-top" />;
    return <ListView data={favorites} initialNumToRender={20} renderRow={this.renderFavorite} />;
  }

  renderData(favorites: unknown[]): ReactNode {
    return this.renderUnavailable(favorites) ?? this.renderList(favorites);
  }

  override render() {
    return <Screen>{this.renderData(this.props.favorites)}</Screen>;
  }
}

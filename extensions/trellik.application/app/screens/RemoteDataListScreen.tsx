import { Component, type ReactNode } from 'react';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ListView, Screen } from '~/platform/kit';
import { getListState, isBusy, isError, shouldRefresh } from '~/platform/resource-store';
import { LoadFailedView } from '../components/LoadFailedView';
import { ext } from '../const';
import { bindMethods } from '../services/bindMethods';

/** After a failure the next load waits this long, unless the member asks for it. */
const PAUSE_AFTER_FAILURE = 10_000;

export interface RemoteDataListScreenProps<Item = unknown> {
  /** The records with their load status. */
  data?: Item[];
  /** Loads the next page of a collection. */
  next(data?: Item[]): unknown;
  title?: string;
  style?: { screen?: object; list?: object; emptyState?: object };
  route?: { params?: { screenSettings?: { hasFeaturedItem?: boolean } } };
  navigation?: { addListener?(event: 'focus' | 'blur', listener: () => void): () => void };
}

/** Base of the screens that list one remote collection: it decides when to load and what to show. */
export class RemoteDataListScreen<
  Props extends RemoteDataListScreenProps = RemoteDataListScreenProps,
  State = object,
> extends Component<Props, State> {
  private nextAttempt = 0;
  private wasLeft = false;
  private stopListening: ((() => void) | undefined)[] = [];

  constructor(props: Props) {
    super(props);
    bindMethods(this);
  }

  override componentDidMount() {
    const { navigation } = this.props;
    this.stopListening = [
      navigation?.addListener?.('blur', () => {
        this.wasLeft = true;
      }),
      navigation?.addListener?.('focus', () => this.handleReturn()),
    ];
    this.refreshData();
  }

  override componentDidUpdate(previous: Props) {
    // A load may take longer than the pause after it.
    if (isError(this.props.data) && !isError(previous.data)) this.pause();
    this.refreshData();
  }

  override componentWillUnmount() {
    for (const stop of this.stopListening) stop?.();
  }

  private handleReturn() {
    if (!this.wasLeft) return;
    this.wasLeft = false;
    this.nextAttempt = 0;
    this.refreshData();
  }

  /** Starts the load of the collection. Also what pulling down and the retry button do. */
  fetchData(): unknown {
    return undefined;
  }

  refreshData() {
    const { data } = this.props;
    if (!shouldRefresh(data, true)) return;
    // The update that brings a failure would otherwise start the next load.
    if (isError(data) && performance.now() < this.nextAttempt) return;
    this.pause();
    this.fetchData();
  }

  private pause() {
    this.nextAttempt = performance.now() + PAUSE_AFTER_FAILURE;
  }

  loadMore() {
    const { next, data } = this.props;
    next(data);
  }

  /** Props of the list that win over the screen's own. */
  getListProps(): object {
    return {};
  }

  /** Draws the first record larger; screens without it list that one like the others. */
  renderFeaturedItem?(item: unknown): ReactNode;

  /** Records with the same answer stand under one header. */
  getSectionId?(item: unknown): unknown;

  renderRow(_item: unknown): ReactNode {
    return null;
  }

  renderSectionHeader(_section: unknown): ReactNode {
    return null;
  }

  shouldRenderPlaceholderView(data: Props['data']): boolean {
    return ['failed', 'empty'].includes(getListState(data));
  }

  renderPlaceholderView(data: Props['data']): ReactNode {
    return (
      <LoadFailedView
        isEmpty={!isError(data)}
        message={isError(data) ? undefined : I18n.t(ext('preview.noContentErrorMessage'))}
        onRetry={this.fetchData}
        style={this.props.style?.emptyState}
      />
    );
  }

  renderData(data: Props['data']): ReactNode {
    if (this.shouldRenderPlaceholderView(data)) return this.renderPlaceholderView(data);
    const hasFeaturedItem = this.props.route?.params?.screenSettings?.hasFeaturedItem;
    return (
      <ListView
        data={data}
        getSectionId={this.getSectionId}
        hasFeaturedItem={Boolean(hasFeaturedItem)}
        initialNumToRender={1}
        hasFailed={isError(data)}
        loading={isBusy(data) || getListState(data) === 'loading'}
        onLoadMore={this.loadMore}
        onRefresh={this.fetchData}
        renderFeaturedItem={this.renderFeaturedItem}
        renderRow={this.renderRow}
        renderSectionHeader={this.renderSectionHeader}
        style={this.props.style?.list}
        {...this.getListProps()}
      />
    );
  }

  override render() {
    const { data, style } = this.props;
    return <Screen style={style?.screen}>{this.renderData(data)}</Screen>;
  }
}

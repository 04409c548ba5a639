/*
 * Loads a CMS model and its instances through the actions in the props and draws them as one list
 * with its header, filter and create button. Data flows in a circle: the filter panel reports to
 * handleFilterChange, which writes the text to the screen state; it comes back as the activeFilter
 * prop, and componentDidUpdate then requests the matching instances. Model and instances load
 * independently, so the render methods ask for the status of both. The component's own state holds
 * only whether the filter is collapsed.
 */
import { Component, createRef, type ReactElement } from 'react';
import type { FlatList } from 'react-native';
import { TextComponent } from '~/extensions/marivo.core-ui/app/components/TextComponent';
import { GenericFilter } from '~/extensions/marivo.pelnova/app/components/GenericFilter';
import { GenericNavigationBarItem } from '~/extensions/marivo.pelnova/app/components/GenericNavigationBarItem';
import type {
  FilterDefinition,
  FilterSettings,
} from '~/extensions/marivo.pelnova/app/components/genericFilter/types';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { FILTER_OFF_ICON, FILTER_ON_ICON } from '~/extensions/marivo.pelnova/app/icons';
import { globalNavigationBarItems } from '~/extensions/marivo.pelnova/app/services/navigation/globalNavigationBarItems';
import { LoadFailedView } from '~/extensions/trellik.application/app/components/LoadFailedView';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import type { setScreenState } from '~/extensions/trellik.cms/app/state/actions';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import type { ScreenProps } from '~/extensions/trellik.navigation/app/types';
import { readPath } from '~/platform/http';
import {
  PlainList,
  RefreshControl,
  RowLine,
  Screen,
  type Style,
  Text,
  Title,
  View,
} from '~/platform/kit';
import { getListState, shouldRefresh } from '~/platform/resource-store';
import { ext } from '../const';
import { getLoadState } from '../services/getLoadState';
import type { CmsModel, CmsModelInstance } from '../state/types';
import { createMapDispatchToProps, createMapStateToProps } from './listProps';

export interface CmsListScreenProps extends ScreenProps {
  shortcut?: Shortcut;
  screenId?: string;
  data: CmsModelInstance[];
  model: CmsModel;
  filters: FilterDefinition[];
  filterSettings: FilterSettings;
  /** What the filter panel has last reported: JSON text, or nothing. */
  activeFilter: string;
  actions: {
    fetchCmsModel: (key: string) => Promise<unknown>;
    fetchCmsModelInstances: (key: string, query?: object) => Promise<unknown>;
    setScreenState: typeof setScreenState;
  };
  style: Style;
}

interface State {
  isFilterCollapsed: boolean;
}

const text = textsOf(ext('cmsListScreen'));
/**
 * One shared array, so that the list gets the same reference on each render while the model isn't
 * filled.
 */
const NO_ENTRIES: CmsModelInstance[] = [];
const headerItems = { columnGap: 12 };

/**
 * Base of the lists of entries of one kind: loading, filter, header, empty and failed lists, and
 * the ways to an entry. A subclass draws the rows.
 */
export abstract class CmsListScreen<
  Props extends CmsListScreenProps = CmsListScreenProps,
> extends Component<Props, State> {
  /**
   * Static, so that the module of a subclass can build its connect arguments from the class, as
   * GenericListScreen does.
   */
  static createMapStateToProps = createMapStateToProps;
  static createMapDispatchToProps = createMapDispatchToProps;

  override state: State = { isFilterCollapsed: true };
  private list = createRef<FlatList<CmsModelInstance>>();

  abstract renderListItem(row: { item: CmsModelInstance; index: number }): ReactElement | null;

  override componentDidMount() {
    this.props.navigation.setOptions(this.getNavBarProps());
    this.fetchCmsModel();
    // With a filter the panel's first report starts the request, unless it reports what is kept.
    const { activeFilter, data } = this.props;
    // With filters and a kept '', nothing is requested here: the first report, such as '{}',
    // differs from '' and componentDidUpdate loads. A kept '{}' that is reported again changes no
    // prop, so data that is due has to be requested at this point.
    const isDue = activeFilter !== '' && shouldRefresh(data, true);
    if (!this.isFilterEnabled() || isDue) this.fetchCmsModelData();
  }

  /**
   * The second parameter is the state before the update. Only a step from collapsed to open
   * scrolls the list; closing the filter or receiving new props leaves the position alone.
   */
  override componentDidUpdate(previous: Props, { isFilterCollapsed }: State) {
    // The header function captures isFilterCollapsed when it is built, so it must be set again
    // after an update or the icon would keep showing the old state.
    this.props.navigation.setOptions(this.getNavBarProps());
    // The filter stands in the head of the list.
    const isFilterOpened = isFilterCollapsed && !this.state.isFilterCollapsed;
    if (isFilterOpened) this.list.current?.scrollToOffset({ offset: 0, animated: true });
    // Loading changes the props and so leads back here; without the comparison each update would
    // start another request.
    if (previous.activeFilter !== this.props.activeFilter) this.fetchCmsModelData();
  }

  /**
   * A shortcut without the setting gives an empty text, which requireModelKey reports and both
   * fetch methods take as a reason to stop.
   */
  getModelKey = (): string => this.props.shortcut?.settings?.cmsModelKey ?? '';

  getModelStatus = () => getLoadState(this.props.model);

  getDataStatus() {
    const { data } = this.props;
    return { ...getLoadState(data), empty: getListState(data) === 'empty' };
  }

  isFilterEnabled = () => this.props.filters.length > 0;

  toggleFilter = () =>
    this.setState(({ isFilterCollapsed }) => ({ isFilterCollapsed: !isFilterCollapsed }));

  getNavBarProps(): object {
    if (!this.isFilterEnabled()) return {};
    const { isFilterCollapsed } = this.state;
    // The headerRight returned below takes the place of the global one, so the global items are
    // drawn inside it, before the filter button.
    const { headerRight } = globalNavigationBarItems();
    return {
      headerRight: (props: object) => (
        <View styleName="container" style={headerItems}>
          {headerRight?.(props)}
          <GenericNavigationBarItem
            nodeName="IconNode"
            styleName="tight"
            iconName="filter_icon"
            iconRestProps={{ iconPath: isFilterCollapsed ? FILTER_OFF_ICON : FILTER_ON_ICON }}
            text={text('navbarFilterItemText')}
            action={{ handler: this.toggleFilter }}
          />
        </View>
      ),
    };
  }

  /** Gives the key, or says in the console that the menu item lacks it. */
  private requireModelKey() {
    const key = this.getModelKey();
    if (!key) {
      console.warn(
        'CMS model key is not provieded. Please specify CMS model key in screen shortcut',
      );
    }
    return key;
  }

  // Failures show in the status of what was loaded.
  fetchCmsModel = () => {
    const key = this.requireModelKey();
    // The rejection is swallowed because nobody awaits this call; without the catch it would
    // surface as an unhandled rejection.
    if (key) this.props.actions.fetchCmsModel(key).catch(() => undefined);
  };

  fetchCmsModelData = () => {
    const key = this.requireModelKey();
    // createMapStateToProps looks the instances up by the model key and this same activeFilter, so
    // the request and the lookup have to stay in step.
    const { actions, activeFilter } = this.props;
    if (key) {
      actions.fetchCmsModelInstances(key, { filter: activeFilter }).catch(() => undefined);
    }
  };

  /**
   * Serves both pulling the list down and the retry button. The model is requested again only
   * after it failed, the instances every time.
   */
  onRefreshHandler = () => {
    if (this.getModelStatus().error) this.fetchCmsModel();
    this.fetchCmsModelData();
  };

  /**
   * A report without a value becomes '{}', not '', so that even a first report with nothing chosen
   * changes the prop and starts the request that componentDidMount left out.
   */
  handleFilterChange = (activeFilter = '{}') => {
    const { screenId, actions } = this.props;
    if (this.isFilterEnabled()) actions.setScreenState(screenId, { activeFilter });
  };

  /**
   * Only an explicit false forbids editing. A definition that isn't loaded yet counts as editable,
   * which is why render also waits for the model to be ready.
   */
  private canEdit = () => this.props.model.definition?.enable_instance_edit_by_user ?? true;

  /** The form loads the list anew that it was opened from. */
  private openForm(screen: string, params?: object) {
    // The check stands here because callers such as a tapped row don't make it themselves; the tap
    // then simply does nothing.
    if (!this.canEdit()) return;
    const { activeFilter } = this.props;
    // The params are spread last, so an entry in them would win over cmsModelKey or activeFilter.
    navigateTo(ext(screen), { cmsModelKey: this.getModelKey(), activeFilter, ...params });
  }

  openModelCreateScreen = () => this.openForm('CmsCreateScreen');

  openModelEditScreen = (instanceData: CmsModelInstance) =>
    this.openForm('CmsEditScreen', { instanceData });

  openDetailsScreen = (instanceData: CmsModelInstance) => {
    const { model } = this.props;
    if (model.definition?.disable_detail_screen) return;
    navigateTo(ext('CmsDetailsScreen'), { model, instanceData });
  };

  /** A text that names a part of the definition, such as "{{title}}", becomes that part. */
  replaceTranslationPlaceholder(template = ''): string {
    // Only the first placeholder counts, and its value replaces the whole text: "All {{title}}"
    // with the title "News" gives "News". Without a placeholder, or when the path leads to
    // nothing, the template is returned unchanged.
    const [, path] = /\{\{(.*?)\}\}/.exec(template) ?? [];
    const value = path ? readPath(this.props.model.definition, path) : undefined;
    return String(value ?? template);
  }

  renderListHeaderComponent() {
    // The filter below doesn't wait for the model or the entries, since its first report may be
    // what starts the request for them.
    const { model, filters, filterSettings, style } = this.props;
    const { isCollapsible = false, autoChangeTrigger = true } = filterSettings;
    // Takes the first text component that has any props; one with an empty props object is passed
    // over and the search goes on.
    const header = model.definition?.header_components?.find(
      ({ name, props }) => name === 'TextComponent' && Object.keys(props ?? {}).length > 0,
    )?.props;
    return (
      <>
        {header ? (
          <View styleName="content">
            <TextComponent {...header} text={this.replaceTranslationPlaceholder(header.text)} />
          </View>
        ) : null}
        {this.isFilterEnabled() ? (
          <GenericFilter
            filters={filters}
            isCollapsed={this.state.isFilterCollapsed}
            isCollapsible={isCollapsible}
            autoChangeTrigger={autoChangeTrigger}
            onFilterChange={this.handleFilterChange}
            toggleFilter={this.toggleFilter}
            style={style.filter}
          />
        ) : null}
      </>
    );
  }

  renderEmptyList() {
    if (this.getModelStatus().error || this.getDataStatus().error) {
      return <LoadFailedView message={text('dataNotAvailable')} onRetry={this.onRefreshHandler} />;
    }
    // The list can lack rows although data has entries, namely while the model isn't filled.
    // Nothing is shown then, so that the screen doesn't claim to be empty.
    if (!this.getDataStatus().empty) return null;
    // The title is left out as soon as header_components exists, even as an empty array.
    const { title, description, header_components } = this.props.model.definition ?? {};
    return (
      <View styleName="lg-gutter">
        {title && !header_components ? <Title styleName="h-center">{title}</Title> : null}
        {description ? <Text styleName="h-center md-gutter-top">{description}</Text> : null}
      </View>
    );
  }

  renderRefreshControl() {
    return (
      <RefreshControl
        refreshing={this.getModelStatus().loading || this.getDataStatus().loading}
        onRefresh={this.onRefreshHandler}
        style={this.props.style.refreshControl}
      />
    );
  }

  renderGenericList() {
    // Rows are keyed by their position, so entries need no unique id, but a row's own state stays
    // with the position when entries move.
    const { data, model } = this.props;
    return (
      <PlainList
        ref={this.list}
        // Only the model knows what an entry shows.
        data={getListState(model) === 'filled' ? data : NO_ENTRIES}
        hasFailed={this.getDataStatus().error}
        extraData={model}
        renderItem={({ item, index }) => this.renderListItem({ item, index })}
        keyExtractor={(_, index) => String(index)}
        initialNumToRender={20}
        removeClippedSubviews={false}
        ItemSeparatorComponent={RowLine}
        ListHeaderComponent={this.renderListHeaderComponent()}
        ListEmptyComponent={this.renderEmptyList()}
        refreshControl={this.renderRefreshControl()}
      />
    );
  }

  override render() {
    return (
      <Screen>
        {this.renderGenericList()}
        {this.canEdit() && this.getModelStatus().ready ? (
          <View styleName="md-gutter-vertical">
            <PelnaButton onPress={this.openModelCreateScreen}>
              <Text>{text('createButtonText')}</Text>
            </PelnaButton>
          </View>
        ) : null}
      </Screen>
    );
  }
}

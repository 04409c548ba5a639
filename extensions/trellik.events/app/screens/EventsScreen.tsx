/*
 * Shows events through the general content list and adds a map that the header can switch to. List
 * and map draw the same data, and shouldRenderMap in the state decides between them. Rows,
 * featured event and map share two callbacks: one opens the details, the other fills the calendar
 * and reports it to analytics.
 */
import type { triggerEvent } from '~/extensions/trellik.analytics/app/state/actions';
import { drawMapToggle } from '~/extensions/trellik.cms/app/components/drawMapToggle';
import {
  CmsListScreen,
  type CmsListScreenProps,
  type CmsListScreenState,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import type { FetchOptions } from '~/extensions/trellik.cms/app/screens/getContentQuery';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { navigateTo } from '~/extensions/trellik.navigation/app/services/navigation';
import { isInitialized } from '~/platform/resource-store';
import { EventsMap } from '../components/EventsMap';
import { createListItem, FeaturedEventView } from '../components/eventItemViews';
import { EVENTS_SCHEME, ext } from '../const';
import { addToCalendar } from '../services/addToCalendar';
import type { EventItem } from '../state/types';

export interface EventsScreenProps extends CmsListScreenProps {
  triggerEvent: typeof triggerEvent;
}

interface State extends CmsListScreenState {
  shouldRenderMap: boolean;
}

/** What lies ahead, as a list or on a map. */
export class EventsScreen extends CmsListScreen<EventsScreenProps, State> {
  constructor(props: EventsScreenProps) {
    super(props);
    // The base constructor has already filled the state, so its fields are spread first and the
    // two values here win.
    this.state = { ...this.state, schema: EVENTS_SCHEME, shouldRenderMap: false };
  }

  override getNavBarProps() {
    // The arrow defers the call: headerRight reads props and state when the header is drawn, not
    // when these props are made.
    return { ...super.getNavBarProps(), headerRight: (props: object) => this.headerRight(props) };
  }

  headerRight(props: HeaderButtonProps) {
    const { data } = this.props;
    const { shouldRenderMap } = this.state;
    // An empty or uninitialised list offers no map. With the map open the toggle stays even then,
    // or there would be no way back to the list.
    if (!shouldRenderMap && (data.length === 0 || !isInitialized(data))) return null;
    return drawMapToggle(shouldRenderMap, this.toggleMapMode)(props);
  }

  /** Events that are over stay away. */
  override getQueryParams(options: FetchOptions) {
    // The time is taken anew for each query, in UTC. An event that ends at 18:00 is still asked
    // for at 17:59, but not at 18:00.
    return { ...super.getQueryParams(options), 'filter[endTime][gt]': new Date().toISOString() };
  }

  openDetailsScreen(event: EventItem) {
    // The whole event travels in the route params, and the details screen draws from that.
    navigateTo(ext('EventDetailsScreen'), {
      title: event.name,
      event,
      analyticsPayload: { itemId: event.id, itemName: event.name },
    });
  }

  addToCalendar(event: EventItem) {
    // The bare name is the imported service, not this method. It is not awaited, so the analytics
    // event is triggered whether or not the calendar takes the entry.
    addToCalendar(event);
    this.props.triggerEvent('Event', 'Add to calendar', { label: event.name });
  }

  toggleMapMode() {
    // The updater form starts from the latest state, so two quick presses cancel each other out.
    this.setState(({ shouldRenderMap }) => ({ shouldRenderMap: !shouldRenderMap }));
  }

  /**
   * Kept apart from renderFeaturedItem because the grid's items are rows, from which it must first
   * take the event.
   */
  protected renderFeatured(event?: EventItem) {
    if (!this.props.screenSettings?.hasFeaturedItem) return null;
    return (
      <FeaturedEventView
        event={event}
        onPress={this.openDetailsScreen}
        action={this.addToCalendar}
      />
    );
  }

  override renderFeaturedItem(event: EventItem) {
    return this.renderFeatured(event);
  }

  override renderRow(event: EventItem) {
    return createListItem(this.props.screenSettings?.listType, {
      event,
      onPress: this.openDetailsScreen,
      action: this.addToCalendar,
    });
  }

  override renderData(data: EventItem[]) {
    if (!this.state.shouldRenderMap) return super.renderData(data);
    // The map bypasses super.renderData, so the view for unavailable data has to be asked for
    // here.
    const unavailable = this.renderUnavailable();
    if (unavailable) return unavailable;
    return (
      <EventsMap
        data={data}
        style={this.props.style}
        openDetailsScreen={this.openDetailsScreen}
        addToCalendar={this.addToCalendar}
      />
    );
  }
}

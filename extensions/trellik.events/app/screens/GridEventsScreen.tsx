/*
 * Lays the events out in two columns by feeding the inherited list with rows of events, and by
 * swapping in renderers that take such rows.
 */
import { GridRow, groupIntoRows } from '~/platform/kit';
import { copyStatus } from '~/platform/resource-store';
import { GridEventView } from '../components/eventItemViews';
import type { EventItem } from '../state/types';
import { EventsScreen } from './EventsScreen';

const COLUMNS = 2;

/** The same events side by side. */
export class GridEventsScreen extends EventsScreen {
  override renderList(data: EventItem[]) {
    const featured = this.props.screenSettings?.hasFeaturedItem ? data[0] : undefined;
    // The featured event fills both columns and so has a row to itself: A to D with A featured
    // become [A], [B, C], [D].
    const rows = groupIntoRows(data, COLUMNS, (event) => (event === featured ? COLUMNS : 1));
    // The rows are a new array, so the status of data is copied onto them.
    return super.renderList(copyStatus(data, rows));
  }

  override getListProps() {
    return {
      renderRow: this.renderEvents,
      renderFeaturedItem: ([event]: EventItem[]) => this.renderFeatured(event),
    };
  }

  renderEvents(events: EventItem[]) {
    return (
      <GridRow columns={COLUMNS}>
        {events.map((event) => (
          <GridEventView
            key={event.id}
            event={event}
            onPress={this.openDetailsScreen}
            action={this.addToCalendar}
          />
        ))}
      </GridRow>
    );
  }
}

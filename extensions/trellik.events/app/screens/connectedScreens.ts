/*
 * Connects the event screens to store, styles and route params. The two lists share their data
 * source and action, and the two details screens differ in header and style name.
 */
import { triggerEvent } from '~/extensions/trellik.analytics/app/state/actions';
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { needsRecord } from '~/extensions/trellik.navigation/app/components/needsRecord';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { connectStyle } from '~/platform/kit';
import { LargeEventHeader, MediumEventHeader } from '../components/eventHeaders';
import { ext } from '../const';
import { getLatestEvents } from '../state/reducer';
import { createEventDetailsScreen } from './createEventDetailsScreen';
import { EventsScreen } from './EventsScreen';
import { GridEventsScreen } from './GridEventsScreen';

/**
 * EventsScreen calls triggerEvent from its props, so a list connected without this action would
 * fail when an event is added to the calendar.
 */
const source = { selectCollections: getLatestEvents, actions: { triggerEvent } };
/** The events as a list; the variants differ in their rows. */
export const EventsList = connectContentList(EventsScreen, {
  styleName: ext('EventsScreen'),
  ...source,
});
export const EventsGrid = connectContentList(GridEventsScreen, {
  styleName: ext('GridEventsScreen'),
  ...source,
});
/**
 * Takes its arguments from createEventDetailsScreen, so a change of that signature is type-checked
 * here as well.
 */
const connectDetails = (name: string, ...details: Parameters<typeof createEventDetailsScreen>) =>
  needsRecord(
    'event',
    connectStyle(ext(name))(createEventDetailsScreen(...details) as ScreenComponent),
  );

/**
 * Made once when the module loads; a component created during rendering would be a new type each
 * time, and React would remount the screen.
 */
export const LargeEventDetailsScreen = connectDetails('LargeEventDetailsScreen', LargeEventHeader);
export const MediumEventDetailsScreen = connectDetails(
  'MediumEventDetailsScreen',
  MediumEventHeader,
);

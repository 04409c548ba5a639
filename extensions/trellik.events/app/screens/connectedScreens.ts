import { triggerEvent } from '~/extensions/trellik.analytics/app/state/actions';
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { connectStyle } from '~/platform/kit';
import { LargeEventHeader, MediumEventHeader } from '../components/eventHeaders';
import { ext } from '../const';
import { getLatestEvents } from '../state/reducer';
import { createEventDetailsScreen } from './createEventDetailsScreen';
import { EventsScreen } from './EventsScreen';
import { GridEventsScreen } from './GridEventsScreen';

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
export const LargeEventDetailsScreen = connectStyle(ext('LargeEventDetailsScreen'))(
  createEventDetailsScreen(LargeEventHeader, {
    hasTextsOnPicture: true,
  }) as React.ComponentType<any>,
);
export const MediumEventDetailsScreen = connectStyle(ext('MediumEventDetailsScreen'))(
  createEventDetailsScreen(MediumEventHeader, {
    hasTextsOnPicture: false,
  }) as React.ComponentType<any>,
);

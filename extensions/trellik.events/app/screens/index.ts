import { triggerEvent } from '~/extensions/trellik.analytics/app/state/actions';
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { connectStyle } from '~/platform/kit';
import { LargeEventHeader, MediumEventHeader } from '../components/eventHeaders';
import { ext } from '../const';
import { getLatestEvents } from '../state/reducer';
import { createEventDetailsScreen } from './EventDetailsScreen';
import { EventsScreen } from './EventsScreen';
import { GridEventsScreen } from './GridEventsScreen';
import { SingleEventMapScreen } from './SingleEventMapScreen';

const source = { selectCollections: getLatestEvents, actions: { triggerEvent } };
const list = connectContentList(EventsScreen, { styleName: ext('EventsScreen'), ...source });
const grid = connectContentList(GridEventsScreen, {
  styleName: ext('GridEventsScreen'),
  ...source,
});
const largeDetails = connectStyle(ext('LargeEventDetailsScreen'))(
  createEventDetailsScreen(LargeEventHeader, {
    hasTextsOnPicture: true,
  }) as React.ComponentType<any>,
);
const mediumDetails = connectStyle(ext('MediumEventDetailsScreen'))(
  createEventDetailsScreen(MediumEventHeader, {
    hasTextsOnPicture: false,
  }) as React.ComponentType<any>,
);

export const screens = {
  EventsScreen: grid,
  GridEventsScreen: grid,
  FixedGridEventsScreen: grid,
  CompactListEventsScreen: list,
  FeaturedCompactListEventsScreen: list,
  MediumListEventsScreen: list,
  FeaturedMediumListEventsScreen: list,
  LargeListEventsScreen: list,
  TileListEventsScreen: list,
  EventDetailsScreen: largeDetails,
  LargeEventDetailsScreen: largeDetails,
  SolidNavbarLargeEventDetailsScreen: largeDetails,
  MediumEventDetailsScreen: mediumDetails,
  SolidNavbarMediumEventDetailsScreen: mediumDetails,
  ClearNavbarMediumEventDetailsScreen: mediumDetails,
  SingleEventMapScreen,
};

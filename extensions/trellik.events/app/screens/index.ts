export {
  EventsGrid as EventsScreen,
  EventsGrid as FixedGridEventsScreen,
  EventsGrid as GridEventsScreen,
  EventsList as CompactListEventsScreen,
  EventsList as FeaturedCompactListEventsScreen,
  EventsList as FeaturedMediumListEventsScreen,
  EventsList as LargeListEventsScreen,
  EventsList as MediumListEventsScreen,
  EventsList as TileListEventsScreen,
  LargeEventDetailsScreen,
  LargeEventDetailsScreen as EventDetailsScreen,
  LargeEventDetailsScreen as SolidNavbarLargeEventDetailsScreen,
  MediumEventDetailsScreen,
  MediumEventDetailsScreen as ClearNavbarMediumEventDetailsScreen,
  MediumEventDetailsScreen as SolidNavbarMediumEventDetailsScreen,
} from './connectedScreens';
export { SingleEventMapScreen } from './SingleEventMapScreen';

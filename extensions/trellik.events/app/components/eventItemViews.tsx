/*
 * Maps an event onto the general row, card, banner and featured layouts. Each view has describe
 * turn the event into common values and passes them on under the names that its layout expects.
 * createListItem picks a row view by list type, while the grid, the map and the featured place use
 * their views directly. No state is kept here: opening an event and adding it to the calendar are
 * left to the caller's callbacks.
 */
import { BannerListItem } from '~/extensions/trellik.layouts/app/components/BannerListItem';
import { CardItem } from '~/extensions/trellik.layouts/app/components/CardItem';
import { CompactListItem } from '~/extensions/trellik.layouts/app/components/CompactListItem';
import { LargeListItem } from '~/extensions/trellik.layouts/app/components/LargeListItem';
import { getImageSource } from '~/extensions/trellik.layouts/app/services/getImageSource';
import { pickRowView } from '~/extensions/trellik.layouts/app/services/pickRowView';
import {
  Caption,
  Divider,
  ImageBackground,
  type Style,
  Tile,
  Title,
  Touchable,
  View,
} from '~/platform/kit';
import { formatDate } from '../services/eventTimes';
import type { EventItem } from '../state/types';
import { AddToCalendarButton } from './AddToCalendarButton';

/**
 * The row views all take these props, so createListItem can hand the same object to whichever it
 * picks.
 */
export interface EventViewProps {
  event: EventItem;
  /**
   * Without it the view gets no press handler at all, rather than one that does nothing.
   */
  onPress?: (event: EventItem) => void;
  /** Puts the event into the calendar. */
  action: (event: EventItem) => void;
  /**
   * Used by ListEventView alone, for its container; the other views ignore it.
   */
  style?: Style;
}

/** What all views show of an event. */
const describe = ({ event, onPress, action }: EventViewProps) => ({
  title: event.name ?? '',
  start: formatDate(event.startTime),
  imageSource: getImageSource(event.image?.url),
  open: onPress && (() => onPress(event)),
  calendarButton: <AddToCalendarButton isCompact onPress={() => action(event)} />,
});

export function ListEventView(props: EventViewProps) {
  const { title, start, imageSource, open, calendarButton } = describe(props);
  return (
    <CompactListItem
      item={props.event}
      title={title}
      subtitle={start}
      imageSource={imageSource}
      onPress={open}
      renderActions={() => calendarButton}
      style={{ container: props.style }}
    />
  );
}

export function LargeEventView(props: EventViewProps) {
  const { title, start, imageSource, open, calendarButton } = describe(props);
  return (
    <LargeListItem
      item={props.event}
      title={title}
      subtitle={start}
      imageSource={imageSource}
      onPress={open}
      renderActions={() => calendarButton}
    />
  );
}

/**
 * Banner and card take the calendar button as an element, whereas the compact and large list items
 * take a function that returns it.
 */
export function TileEventView(props: EventViewProps) {
  const { title, start, imageSource, open, calendarButton } = describe(props);
  return (
    <BannerListItem
      title={title}
      caption={start}
      imageSource={imageSource}
      numberOfLines={3}
      actions={calendarButton}
      onPress={open}
    />
  );
}

/**
 * Serves both the grid, which leaves isHorizontal undefined, and the medium list, which sets it.
 */
function EventCard({ isHorizontal, ...props }: EventViewProps & { isHorizontal?: boolean }) {
  const { title, start, imageSource, open, calendarButton } = describe(props);
  return (
    <CardItem
      title={title}
      caption={start}
      imageSource={imageSource}
      isHorizontal={isHorizontal}
      action={calendarButton}
      onPress={open}
    />
  );
}

export const GridEventView = (props: EventViewProps) => <EventCard {...props} />;
export const MediumEventView = (props: EventViewProps) => <EventCard {...props} isHorizontal />;

interface FeaturedProps extends Omit<EventViewProps, 'event' | 'style'> {
  /**
   * Optional, so that a caller may pass the first entry of a list that turns out to be empty.
   */
  event?: EventItem;
  styleName?: string;
}

/** Pictures of this size are as wide as the window otherwise. */
const BETWEEN_GUTTERS = { width: '100%' };

/** The event that stands above all others. */
export function FeaturedEventView({ event, onPress, action, styleName = '' }: FeaturedProps) {
  // Has to come before describe, which reads fields of the event and would throw on undefined.
  if (!event) return null;
  // The compact calendarButton is left out on purpose: this view has room for the button with its
  // text.
  const { title, start, imageSource, open } = describe({ event, onPress, action });
  return (
    <Touchable onPress={open}>
      <View styleName={`sm-gutter featured ${styleName}`}>
        <ImageBackground
          source={imageSource}
          styleName="featured placeholder"
          style={BETWEEN_GUTTERS}
        >
          <Tile styleName="text-centric">
            <Title>{title.toUpperCase()}</Title>
            <Caption styleName="sm-gutter-top">{start}</Caption>
            <Divider styleName="line short sm-gutter-vertical" />
            <Caption>{formatDate(event.endTime)}</Caption>
            <AddToCalendarButton styleName="md-gutter-top" onPress={() => action(event)} />
          </Tile>
        </ImageBackground>
      </View>
    </Touchable>
  );
}

/**
 * The keys are values of the screen setting listType.
 */
const viewsByListType = {
  'compact-list': ListEventView,
  'medium-list': MediumEventView,
  'large-list': LargeEventView,
  'tile-list': TileEventView,
};

export function createListItem(listType: string | undefined, props: EventViewProps) {
  // The variable needs its capital letter, since JSX takes a lower-case name for a built-in
  // element. When no view is picked, the row stays empty.
  const RowView = pickRowView(viewsByListType, listType);
  return RowView ? <RowView {...props} /> : null;
}

/*
 * Draws the top of an event's details in two variants that share the headline and the calendar
 * button. The button calls the addToCalendar service directly, so unlike the one in the lists it
 * triggers no analytics event.
 */
import {
  Caption,
  Divider,
  Image,
  ImageBackground,
  Subtitle,
  Tile,
  Title,
  type ViewProps,
} from '~/platform/kit';
import { addToCalendar } from '../services/addToCalendar';
import { formatDate } from '../services/eventTimes';
import type { EventItem } from '../state/types';
import { AddToCalendarButton } from './AddToCalendarButton';

/** Longer names would push the rest out of the picture on narrow phones. */
const LONGEST_TITLE = 50;

export interface EventHeaderProps {
  event: EventItem;
  /**
   * Gets the layout of the picture. MediumEventHeader never calls it for an event without a
   * picture.
   */
  onPictureLayout: ViewProps['onLayout'];
}

/**
 * Missing times are allowed: formatDate turns them into empty texts, and the divider between them
 * stays.
 */
function Headline({ event: { name = '', startTime, endTime } }: { event: EventItem }) {
  // A name of 50 characters still gets Title, one of 51 gets Subtitle.
  const Name = name.length > LONGEST_TITLE ? Subtitle : Title;
  return (
    <>
      <Name>{name.toUpperCase()}</Name>
      <Caption styleName="md-gutter-top">{formatDate(startTime)}</Caption>
      <Divider styleName="line short sm-gutter-vertical" />
      <Caption>{formatDate(endTime)}</Caption>
    </>
  );
}

/** All texts on the picture. */
export const LargeEventHeader = ({ event, onPictureLayout }: EventHeaderProps) => (
  <ImageBackground
    source={{ uri: event.image?.url }}
    styleName="large-portrait placeholder"
    animationName="hero"
    onLayout={onPictureLayout}
  >
    <Tile styleName="text-centric" animationName="hero">
      <Headline event={event} />
      <AddToCalendarButton styleName="md-gutter-top" onPress={() => addToCalendar(event)} />
    </Tile>
  </ImageBackground>
);

/** The picture, if there is one, above the texts. */
export const MediumEventHeader = ({ event, onPictureLayout }: EventHeaderProps) => {
  // Decides the spacing as well: without a picture nothing holds the texts off the top, so the
  // tile gets a large gutter there.
  const url = event.image?.url;
  return (
    <>
      {url ? (
        <Image
          source={{ uri: url }}
          styleName="large-wide placeholder"
          animationName="hero"
          onLayout={onPictureLayout}
        />
      ) : null}
      <Tile styleName={url ? 'text-centric' : 'text-centric xl-gutter-top'}>
        <Headline event={event} />
        <AddToCalendarButton
          styleName="secondary md-gutter-top"
          onPress={() => addToCalendar(event)}
        />
      </Tile>
    </>
  );
};

/*
 * Draws a photo as a row, a card or a bare grid picture. createListItem picks the row for a list
 * type, while the two grid views are exported for screens with several photos in a row. All of
 * them take the same props, so they can be exchanged for one another.
 */
import { formatRelativeTime } from '~/extensions/trellik.cms/app/services/formatRelativeTime';
import { BannerListItem } from '~/extensions/trellik.layouts/app/components/BannerListItem';
import { CardItem } from '~/extensions/trellik.layouts/app/components/CardItem';
import { CompactListItem } from '~/extensions/trellik.layouts/app/components/CompactListItem';
import { LargeListItem } from '~/extensions/trellik.layouts/app/components/LargeListItem';
import { pickRowView } from '~/extensions/trellik.layouts/app/services/pickRowView';
import { dimensionRelativeToIphone, Image, Touchable } from '~/platform/kit';
import type { Photo } from '../state/types';

export interface PhotoViewProps {
  photo: Photo;
  /**
   * Without it the photo is shown but can't be opened.
   */
  onPress?: (photo: Photo) => void;
}

/**
 * Turns the handler that expects a photo into one without arguments. It stays undefined when there
 * is no onPress, so the view gets no handler that would do nothing.
 */
const getOpener = ({ photo, onPress }: PhotoViewProps) => onPress && (() => onPress(photo));

/** Cards leave a time away that can't be true. */
const formatPlausibleTime = (time?: string) =>
  Date.parse(time ?? '') > 0 ? formatRelativeTime(time) : '';

/**
 * This row gets the photo as its item and onPress as it is, so no opener is made here.
 */
const CompactListPhotoView = ({ photo, onPress }: PhotoViewProps) => (
  <CompactListItem
    item={photo}
    title={photo.title ?? ''}
    subtitle={formatRelativeTime(photo.timeUpdated)}
    imageSource={photo.source}
    onPress={onPress}
  />
);

const LargeListPhotoView = ({ photo, onPress }: PhotoViewProps) => (
  <LargeListItem
    item={photo}
    title={photo.title?.toUpperCase() ?? ''}
    subtitle={formatRelativeTime(photo.timeUpdated)}
    imageSource={photo.source}
    onPress={onPress}
  />
);

const TileListPhotoView = (props: PhotoViewProps) => (
  <BannerListItem
    title={props.photo.title}
    caption={formatRelativeTime(props.photo.timeUpdated)}
    imageSource={props.photo.source}
    onPress={getOpener(props)}
  />
);

/**
 * The caption is empty for a missing or unreadable time, as Date.parse then gives NaN and NaN > 0
 * is false. It is also empty for 1970-01-01T00:00:00Z, which parses to 0.
 */
const PhotoCard = ({ isHorizontal, ...props }: PhotoViewProps & { isHorizontal?: boolean }) => (
  <CardItem
    title={props.photo.title}
    caption={formatPlausibleTime(props.photo.timeUpdated)}
    imageSource={props.photo.source}
    isHorizontal={isHorizontal}
    onPress={getOpener(props)}
  />
);

const MediumListPhotoView = (props: PhotoViewProps) => <PhotoCard {...props} isHorizontal />;
export const FixedGridPhotoView = (props: PhotoViewProps) => <PhotoCard {...props} />;

/**
 * Worked out once when the module loads and shared by all cells, so the style object stays the
 * same between renders.
 */
const side = dimensionRelativeToIphone(110);
const square = { width: side, height: side };

/**
 * There is no visible text here, so the title serves as the accessibility label.
 */
export const CompactGridPhotoView = (props: PhotoViewProps) => (
  <Touchable onPress={getOpener(props)} accessibilityLabel={props.photo.title}>
    <Image source={props.photo.source} styleName="placeholder" style={square} />
  </Touchable>
);

/**
 * The keys are the list types that the screen settings may name.
 */
const viewsByListType = {
  'compact-list': CompactListPhotoView,
  'medium-list': MediumListPhotoView,
  'large-list': LargeListPhotoView,
  'tile-list': TileListPhotoView,
};

/**
 * Gives null where pickRowView finds no view, so that row stays empty.
 */
export function createListItem(listType: string | undefined, props: PhotoViewProps) {
  const View = pickRowView(viewsByListType, listType);
  return View ? <View {...props} /> : null;
}

/*
 * A photo list with one photo in each row, drawn in the view that the screen settings name.
 */
import { createListItem } from '../components/photoViews';
import type { Photo } from '../state/types';
import { PhotosBaseScreen } from './PhotosBaseScreen';

export class PhotosScreen extends PhotosBaseScreen {
  override renderRow(photo: Photo) {
    const { listType } = this.props.screenSettings ?? {};
    return createListItem(listType, { photo, onPress: this.openDetailsScreen });
  }
}

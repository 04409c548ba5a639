/*
 * Turns the content records into photos and hands them to the general list screen as rows. getRows
 * and renderRow belong together: renderRow receives whatever getRows puts in a row, one photo here
 * and an array of photos in the grids.
 */
import {
  CmsListScreen,
  type CmsListScreenProps,
} from '~/extensions/trellik.cms/app/screens/CmsListScreen';
import { openInModal } from '~/extensions/trellik.navigation/app/services/ModalScreens';
import { GridRow, groupIntoRows } from '~/platform/kit';
import { copyStatus } from '~/platform/resource-store';
import type { PhotoViewProps } from '../components/photoViews';
import { PHOTO_DETAILS_SCREEN, PHOTOS_SCHEMA } from '../const';
import { type PhotoRecord, remapAndFilterPhotos } from '../services/remapAndFilterPhotos';
import type { Photo } from '../state/types';

interface Props extends CmsListScreenProps {
  data: PhotoRecord[];
}

/** Base of the photo lists. A press on any photo opens the gallery of all. */
export class PhotosBaseScreen extends CmsListScreen<Props> {
  constructor(props: Props) {
    super(props);
    // The state of the parent class is kept and only the schema is set, so super must run first.
    this.state = { ...this.state, schema: PHOTOS_SCHEMA };
  }

  getPhotos(): Photo[] {
    return remapAndFilterPhotos(this.props.data);
  }

  /**
   * The whole list goes along with the pressed photo, so the gallery can move on to its neighbours
   * and find its starting place by id.
   */
  openDetailsScreen(photo: Photo) {
    openInModal(PHOTO_DETAILS_SCREEN, { photo, photos: this.getPhotos() });
  }

  /** What the list has in its rows. */
  getRows(photos: Photo[]): object[] {
    return photos;
  }

  override renderList() {
    return super.renderList(this.getRows(this.getPhotos()));
  }
}

/** A photo list with several photos in each row. */
export const createPhotosGrid = (columns: number, PhotoView: React.ComponentType<PhotoViewProps>) =>
  class PhotosGridScreen extends PhotosBaseScreen {
    /**
     * Grouping makes a new array, so the load status of the photos is copied over to the rows.
     */
    override getRows(photos: Photo[]) {
      return copyStatus(photos, groupIntoRows(photos, columns));
    }

    override renderRow(row: Photo[]) {
      return (
        <GridRow columns={columns}>
          {row.map((photo) => (
            <PhotoView key={photo.id} photo={photo} onPress={this.openDetailsScreen} />
          ))}
        </GridRow>
      );
    }
  };

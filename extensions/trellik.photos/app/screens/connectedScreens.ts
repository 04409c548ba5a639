/*
 * Connects the photo screens to the store. Each gets its own style name and reads the same
 * collections through getAllPhotos, so they differ only in how they draw the photos.
 */
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import type { ScreenComponent } from '~/extensions/trellik.navigation/app/types';
import { CompactGridPhotoView, FixedGridPhotoView } from '../components/photoViews';
import { ext } from '../const';
import { getAllPhotos } from '../state/reducer';
import { createPhotosGrid } from './PhotosBaseScreen';
import * as list from './PhotosScreen';

const connect = (name: string, Screen: ScreenComponent) =>
  connectContentList(Screen, { styleName: ext(name), selectCollections: getAllPhotos });

export const PhotosScreen = connect('PhotosScreen', list.PhotosScreen);
/**
 * The number of columns is fixed here, three small squares in a row against two cards in the grid
 * below.
 */
export const CompactGridPhotosScreen = connect(
  'CompactGridPhotosScreen',
  createPhotosGrid(3, CompactGridPhotoView),
);
export const FixedGridPhotosScreen = connect(
  'FixedGridPhotosScreen',
  createPhotosGrid(2, FixedGridPhotoView),
);

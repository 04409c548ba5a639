import type { ComponentType } from 'react';
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { CompactGridPhotoView, FixedGridPhotoView } from '../components/photoViews';
import { ext } from '../const';
import { getAllPhotos } from '../state/reducer';
import { createPhotosGrid } from './PhotosBaseScreen';
import * as list from './PhotosScreen';

const connect = (name: string, Screen: ComponentType<any>) =>
  connectContentList(Screen, { styleName: ext(name), selectCollections: getAllPhotos });

export const PhotosScreen = connect('PhotosScreen', list.PhotosScreen);
export const CompactGridPhotosScreen = connect(
  'CompactGridPhotosScreen',
  createPhotosGrid(3, CompactGridPhotoView),
);
export const FixedGridPhotosScreen = connect(
  'FixedGridPhotosScreen',
  createPhotosGrid(2, FixedGridPhotoView),
);

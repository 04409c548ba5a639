import type { ComponentType } from 'react';
import { connectContentList } from '~/extensions/trellik.cms/app/screens/connectContentList';
import { CompactGridPhotoView, FixedGridPhotoView } from '../components/photoViews';
import { ext } from '../const';
import { getAllPhotos } from '../state/reducer';
import { PhotoDetailsScreen } from './PhotoDetailsScreen';
import { createPhotosGrid } from './PhotosBaseScreen';
import { PhotosScreen } from './PhotosScreen';

const connect = (name: string, Screen: ComponentType<any>) =>
  connectContentList(Screen, { styleName: ext(name), selectCollections: getAllPhotos });

const list = connect('PhotosScreen', PhotosScreen);

export const screens = {
  PhotosScreen: list,
  PhotosMediumList: list,
  PhotosTileList: list,
  PhotosCompactList: list,
  PhotosLargeList: list,
  CompactGridPhotosScreen: connect(
    'CompactGridPhotosScreen',
    createPhotosGrid(3, CompactGridPhotoView),
  ),
  FixedGridPhotosScreen: connect('FixedGridPhotosScreen', createPhotosGrid(2, FixedGridPhotoView)),
  PhotoDetailsScreen,
};

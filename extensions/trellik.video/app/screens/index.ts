export {
  MyVideosCompactList,
  MyVideosList,
  VideosCompactList,
  VideosList,
} from './connectedScreens';
export { VideoDetails, VideoDetails as VideoDetailsWithoutShare } from './VideoDetails';

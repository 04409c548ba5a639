export { VideosList, VideosSmallList } from './connectedScreens';
export { VideoDetails } from './VideoDetails';

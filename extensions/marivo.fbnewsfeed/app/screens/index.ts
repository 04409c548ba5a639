export { Newsfeed } from './Newsfeed';
export { PostDetailScreen } from './PostDetailScreen';

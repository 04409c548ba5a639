export { RatingInlineScreen } from './RatingInlineScreen';

/*
 * Collects what other extensions can import from the feed code: the screen base, the attachment
 * helpers, the request actions and the collection factory, together with the English texts.
 */
import { en } from './translations/en';

export { createRenderAttachment } from './components/createRenderAttachment';
export { ext } from './const';
export { RssListScreen } from './screens/RssListScreen';
export {
  getImageAttachments,
  getLeadAttachment,
  getLeadImageUrl,
  isLeadAttachment,
} from './services/attachments';
export { displayLocalNotification } from './services/displayLocalNotification';
export { buildFeedUrl, loadFeed } from './state/actions';
export { rssFeed } from './state/rssFeed';

export const trellik = { i18n: { translations: { en } } };

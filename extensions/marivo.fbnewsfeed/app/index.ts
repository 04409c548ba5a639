import { Newsfeed } from './screens/Newsfeed';
import { PostDetailScreen } from './screens/PostDetailScreen';
import { de } from './translations/de';
import { en } from './translations/en';

export const screens = { Newsfeed, PostDetailScreen };
export const trellik = { i18n: { translations: { de, en } } };

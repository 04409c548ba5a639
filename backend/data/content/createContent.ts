import { books } from '~/backend/data/content/books';
import { createEvents } from '~/backend/data/content/events';
import { createPhotos, createVideos } from '~/backend/data/content/media';
import { menu } from '~/backend/data/content/menu';
import { about, categoryPages } from '~/backend/data/content/pages';
import { contentPlaces } from '~/backend/data/content/places';
import { products } from '~/backend/data/content/products';
import type { ContentItem } from './ContentItem';

/** All that the content service holds, by schema. */
export const createContent = (): Record<string, ContentItem[]> => ({
  'trellik.about.About': about,
  'trellik.page.Page': categoryPages,
  'trellik.menu.Menu': menu,
  'trellik.books.Books': books,
  'trellik.products.Products': products,
  'trellik.events.events': createEvents(),
  'trellik.photos.Photos': createPhotos(),
  'trellik.video.Videos': createVideos(),
  'trellik.places.places': contentPlaces,
});

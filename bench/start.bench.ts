/*
 * Weighs the thread's work from opening the app until a tab shows against a page that merely loads
 * the libraries.
 */
import { compare } from './compare';
import { forget, open, TAB } from './start/open';

compare({
  title: 'opening the app to its first tab',
  against: 'an empty root component with the same libraries',
  atMost: 1.75,
  ours: () => open('start/app', TAB),
  theirs: () => open('start/emptyRoot', '[data-testid="empty"]'),
  after: forget,
});

import { compare } from './compare';
import { forget, open } from './start/open';

compare({
  title: 'opening the app to its first tab',
  against: 'an empty root component with the same libraries',
  atMost: 1.75,
  ours: () => open('app', '[data-testid^="tabBarItem."]'),
  theirs: () => open('emptyRoot', '[data-testid="empty"]'),
  after: forget,
});

/*
 * Checks how a tab picks its highlight, what iPhones announce for a tab without text, and which
 * icons are tinted. The tests use the unconnected view with a plain style object, so neither a
 * store nor a theme is needed.
 */
import { render, screen } from '@testing-library/react-native';
import type { HighlightedTab } from '../../services/navigationAdditions';
import { createShortcut } from '../../testing/createShortcut';
import { TabBarItemView } from './TabBarItem';

const shortcut = createShortcut('42', { title: 'Tesmar Club', icon: 'https://files/icon.png' });
const style = {
  item: { height: 60 },
  icon: { tintColor: 'grey', height: 24 },
  text: {},
  star: { item: { height: 80 }, icon: { tintColor: 'gold' } },
};

// Each row ends with the height that the tab should have: 60 is the plain item's, 80 comes from
// the style named `star`, and 70 from an entry's own styles.
test.each<[string, HighlightedTab[], number]>([
  ['part of the title', [{ name: 'Club', style: 'star' }], 80],
  ['an empty name fits every tab', [{ name: '', style: 'star' }], 80],
  ['the shortcut', [{ shortcut_id: '42', style: 'star' }], 80],
  ['another tab', [{ name: 'News', style: 'star' }], 60],
  [
    'the first entry wins',
    [
      { name: 'Club', styles: { item: { height: 70 } } },
      { name: '', style: 'star' },
    ],
    70,
  ],
  ['an unknown style', [{ name: 'Club', style: 'gone' }], 60],
])('highlighted tab: %s', (_, highlightedTabs, height) => {
  render(<TabBarItemView shortcut={shortcut} style={style} highlightedTabs={highlightedTabs} />);
  expect(screen.getByTestId('tabBarItem.Tesmar Club')).toHaveStyle({ height });
});

test('iPhones speak of a tab without a text', () => {
  // The platform outlives a single test, so it is set back at the end.
  device?.set({ os: 'ios' });
  render(<TabBarItemView shortcut={shortcut} style={style} showText={false} selected />);
  expect(screen.getByRole('button', { name: 'Tesmar Club', selected: true })).toBeVisible();
  device?.set({ os: 'android' });
});

test.each([
  ['https://files/icon.png', 'grey'],
  ['https://files/photo.jpg', undefined],
])('only PNG icons take the tint: %s', (icon, tintColor) => {
  // The method reads nothing but props, so an instance that was never rendered is enough.
  const item = new TabBarItemView({ shortcut: { ...shortcut, icon }, style });
  expect(item.resolveIconProps().style.tintColor).toBe(tintColor);
});

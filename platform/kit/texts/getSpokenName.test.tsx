/*
 * Checks which name a press area gets from its label, its test id and its content; `undefined`
 * leaves the naming to the text inside.
 */
import { View } from 'react-native';
import { setKitDefaults } from '../engine';
import { getSpokenName } from './getSpokenName';
import { Icon } from './Icon';
import { Text } from './texts';

/**
 * It has no `children` prop, so `inspect` can't see its text and sets `hasOther`.
 */
const Unknown = () => <Text>Brot</Text>;
const automated = { testID: 'shop.open', accessibilityLabel: 'shop.open' };
const icon = <Icon name="close" />;

test.each([
  ['its own name', { accessibilityLabel: 'Laden', children: icon }, 'Laden'],
  ['what its only icon means', { ...automated, children: [null, icon] }, 'close!'],
  [
    'its text instead of a test id',
    {
      ...automated,
      children: (
        <View>
          <Text>Brot</Text>
        </View>
      ),
    },
    undefined,
  ],
  ['a test id where there is nothing better', { ...automated, children: <View /> }, 'shop.open'],
  [
    'its content, where an icon may only adorn it',
    { children: [icon, <Unknown key="a" />] },
    undefined,
  ],
])('a press area is called by %s', (_case, props, name) => {
  // The added "!" tells a described icon from its bare name.
  setKitDefaults({ describeIcon: (iconName) => `${iconName}!` });
  expect(getSpokenName(props)).toBe(name);
});

import { AppRegistry } from 'react-native';
import { createElement } from 'react';
import { Text } from 'react-native';
import { extensions } from '~/extensions';

const Root = () => createElement(Text, null, `${Object.keys(extensions).length} extensions`);

AppRegistry.registerComponent('Tesmar', () => Root);
AppRegistry.registerComponent('main', () => Root);

if (typeof document !== 'undefined') {
  AppRegistry.runApplication('Tesmar', { rootTag: document.getElementById('root') });
}

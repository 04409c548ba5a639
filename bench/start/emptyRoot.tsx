import 'expo';
import '@gorhom/bottom-sheet';
import '@react-navigation/bottom-tabs';
import '@react-navigation/native';
import '@react-navigation/stack';
import 'dayjs';
import 'expo-font';
import 'expo-linear-gradient';
import 'i18n-js';
import 'react-native-gesture-handler';
import 'react-native-keyboard-controller';
import 'react-native-reanimated';
import 'react-native-reanimated-carousel';
import 'react-native-svg';
import 'react-native-tab-view';
import 'react-redux';
import 'redux';
import { AppRegistry, View } from 'react-native';

/** The libraries of the app's start, and nothing else. */
const EmptyRoot = () => <View testID="empty" />;

AppRegistry.registerComponent('Empty', () => EmptyRoot);
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });

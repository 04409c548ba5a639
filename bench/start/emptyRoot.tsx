/*
 * Loads the app's libraries and mounts a single empty view, as the baseline for the start of the
 * real app. It first reads the exports of the listed libraries so that deferred modules run, then
 * registers the root component and runs it in the page's `root` element. The benchmark that opens
 * this page waits for the empty view to appear.
 */
import 'expo';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import * as bottomSheet from '@gorhom/bottom-sheet';
import * as html from '@native-html/render';
import storage from '@react-native-async-storage/async-storage';
import * as tabs from '@react-navigation/bottom-tabs';
import * as drawer from '@react-navigation/drawer';
import * as navigation from '@react-navigation/native';
import * as stack from '@react-navigation/stack';
import * as query from '@tanstack/react-query';
import autolinker from 'autolinker';
import dayjs from 'dayjs';
import * as font from 'expo-font';
import * as gradient from 'expo-linear-gradient';
import * as video from 'expo-video';
import * as countries from 'i18n-iso-countries';
import * as i18n from 'i18n-js';
import languages from 'iso-639-1';
import * as maps from 'pigeon-maps';
import * as native from 'react-native';
import * as gestures from 'react-native-gesture-handler';
import * as keyboard from 'react-native-keyboard-controller';
import qrCode from 'react-native-qrcode-svg';
import * as reanimated from 'react-native-reanimated';
import * as carousel from 'react-native-reanimated-carousel';
import * as safeArea from 'react-native-safe-area-context';
import * as svg from 'react-native-svg';
import * as tabView from 'react-native-tab-view';
import * as reactRedux from 'react-redux';
import * as redux from 'redux';
import * as thunk from 'redux-thunk';
import supercluster from 'supercluster';

/**
 * The libraries of the app's bundle. They load at the start as in any bundle; ours defers what
 * nobody has used yet, hence the look at all that they export.
 */
const libraries = [
  ...[bottomSheet, html, tabs, drawer, navigation, stack, query, font, gradient, video, countries],
  ...[i18n, maps, native, gestures, keyboard, reanimated, safeArea, svg, tabView, reactRedux],
  ...[redux, thunk, carousel],
  { MaterialIcons, storage, autolinker, dayjs, languages, qrCode, supercluster },
];
// Reading the values runs any getters behind the exports, and with them the loading they put off;
// the result itself is dropped. A library left out of the list could stay unloaded, and the
// baseline would look cheaper than it is.
for (const library of libraries) Object.values(library);

const { AppRegistry, View } = native;
/**
 * React Native for the web writes `testID` as `data-testid`, which is what `start.bench.ts` looks
 * for.
 */
const EmptyRoot = () => <View testID="empty" />;

// Registering comes first, and the name has to match the one given to `runApplication`.
AppRegistry.registerComponent('Empty', () => EmptyRoot);
AppRegistry.runApplication('Empty', { rootTag: document.getElementById('root') });

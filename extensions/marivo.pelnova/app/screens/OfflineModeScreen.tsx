/*
 * Shows a fixed notice, an icon with a title and a message below it, and takes neither props nor
 * input.
 */
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { Screen, Subtitle, Text, View } from '~/platform/kit';
import { PelnaIcon } from '../components/PelnaIcon';

/**
 * The texts are those of the login screen in another extension, so a key renamed there must be
 * renamed here.
 */
const text = textsOf('marivo.auth.loginScreen');

/** Stands in for every screen that needs the internet. */
export const OfflineModeScreen = () => (
  <Screen styleName="xl-gutter-top md-gutter-horizontal">
    <View styleName="horizontal v-center xl-gutter-top">
      <PelnaIcon defaultIcon="about" />
      <Subtitle styleName="bold md-gutter-left">{text('offlineModeTitle')}</Subtitle>
    </View>
    <View styleName="sm-gutter-top" style={{ paddingLeft: 39 }}>
      <Text>{text('offlineModeMessage')}</Text>
    </View>
  </Screen>
);

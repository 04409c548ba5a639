import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Screen, Subtitle, Text, View } from '~/platform/kit';
import { PelnaIcon } from '../components/PelnaIcon';

const text = (key: string) => I18n.t(`marivo.auth.loginScreen.${key}`);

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

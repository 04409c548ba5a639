import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, Caption, Text, View } from '~/platform/kit';
import { ext } from '../const';

/** Stands where a list's rows would be when they could not be loaded. */
export const ListFailure = ({ onRetry }: { onRetry: () => void }) => (
  <View styleName="vertical center md-gutter" testID="list.failure">
    <Caption styleName="h-center">{I18n.t(ext('genericListScreen.dataErrorText'))}</Caption>
    <Button styleName="clear" onPress={onRetry}>
      <Text styleName="bold">{I18n.t(ext('stampPassDetailsScreen.retryButtonText'))}</Text>
    </Button>
  </View>
);

import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, Caption, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { useRecovery } from '../services/useRecovery';

interface Props {
  onRetry: () => void;
  message?: string;
}

/** For the lists of the kit, which know no texts. */
export const renderLoadFailure = (retry: () => void) => <LoadFailedRow onRetry={retry} />;

/** Says between other things, such as the rows of a list, that a part could not be loaded. */
export function LoadFailedRow({ onRetry, message = I18n.t(ext('unexpectedErrorMessage')) }: Props) {
  useRecovery(onRetry);
  return (
    <View styleName="vertical center md-gutter" testID="list.failure">
      <Caption styleName="h-center">{message}</Caption>
      <Button styleName="clear" onPress={onRetry}>
        <Text styleName="bold">{I18n.t(ext('tryAgainButton'))}</Text>
      </Button>
    </View>
  );
}

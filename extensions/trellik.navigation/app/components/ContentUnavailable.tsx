import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, EmptyStateView, Screen, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { goBack, navigationRef } from '../services/navigation';

interface Props {
  /** Absent where another attempt can't help. */
  onRetry?: () => void;
  /** The last screen by default. */
  onBack?: () => void;
}

/** Stands where a screen can't show its content, with the way back: the header may be missing, too. */
export const ContentUnavailable = ({ onRetry, onBack }: Props) => (
  <Screen styleName="paper" testID="screen.unavailable">
    <EmptyStateView
      styleName="flexible"
      icon="error"
      message={I18n.t(ext('contentUnavailable.message'))}
    />
    <View styleName="md-gutter">
      {onRetry ? (
        <Button onPress={onRetry}>
          <Text>{I18n.t(ext('contentUnavailable.retry'))}</Text>
        </Button>
      ) : null}
      {onBack || (navigationRef.isReady() && navigationRef.canGoBack()) ? (
        <Button styleName="clear" onPress={onBack ?? goBack}>
          <Text>{I18n.t(ext('contentUnavailable.back'))}</Text>
        </Button>
      ) : null}
    </View>
  </Screen>
);

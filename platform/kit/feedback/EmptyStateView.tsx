import { View } from '../containers';
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { Button, Icon, Subtitle, Text, Title } from '../texts';

export interface EmptyStateViewProps extends Omit<KitProps, 'children'> {
  /** Name of an icon. */
  icon?: string;
  title?: string;
  message?: string;
  /** Gives the view a button. */
  onRetry?: () => void;
  /** Without it the button shows an icon. */
  retryButtonTitle?: string;
}

const connection = { styleName: 'trellik.ui.EmptyStateView' };

/** The button stands at the bottom, and lists are only as high as what they hold. */
const ROOM_FOR_BUTTON = { minHeight: 280 };

/** Stands where content would: nothing is there yet, or it could not be loaded. */
export function EmptyStateView({
  icon,
  title,
  message,
  onRetry,
  retryButtonTitle,
  style,
  styleName,
  testID,
}: EmptyStateViewProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  return drawInside(
    resolved,
    <View testID={testID} style={[onRetry && ROOM_FOR_BUTTON, resolved.native]}>
      {icon ? (
        <View styleName="icon-placeholder">
          <Icon name={icon} />
        </View>
      ) : null}
      {title ? <Title styleName="h-center">{title}</Title> : null}
      {message ? <Subtitle styleName="h-center">{message}</Subtitle> : null}
      {onRetry ? (
        <View styleName="anchor-bottom">
          <Button onPress={onRetry} accessibilityLabel={retryButtonTitle}>
            {retryButtonTitle ? <Text>{retryButtonTitle}</Text> : <Icon name="refresh" />}
          </Button>
        </View>
      ) : null}
    </View>,
  );
}

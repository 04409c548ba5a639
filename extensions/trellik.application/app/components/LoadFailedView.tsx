import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { EmptyStateView, type EmptyStateViewProps } from '~/platform/kit';
import { ext } from '../const';
import { useRecovery } from '../services/useRecovery';

type Look = 'icon' | 'message' | 'retryButtonTitle' | 'style' | 'styleName';

interface Props extends Pick<EmptyStateViewProps, Look> {
  onRetry: () => void;
  /** Nothing has failed, but another load may bring something. */
  isEmpty?: boolean;
}

/** Stands where content would that could not be loaded, and tries again by itself. */
export function LoadFailedView({
  message = I18n.t(ext('unexpectedErrorMessage')),
  isEmpty = false,
  ...props
}: Props) {
  useRecovery(props.onRetry, !isEmpty);
  return (
    <EmptyStateView
      icon="refresh"
      message={message}
      retryButtonTitle={I18n.t(ext('tryAgainButton'))}
      {...props}
    />
  );
}

export const renderFailedView = (retry: () => void) => <LoadFailedView onRetry={retry} />;

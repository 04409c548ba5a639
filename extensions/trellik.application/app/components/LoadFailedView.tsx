import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { EmptyStateView, type EmptyStateViewProps } from '~/platform/kit';
import { ext } from '../const';

interface Props extends Pick<EmptyStateViewProps, 'message' | 'style' | 'styleName'> {
  onRetry: () => void;
}

/** Stands where content would that could not be loaded, or that another load may bring. */
export const LoadFailedView = ({
  message = I18n.t(ext('unexpectedErrorMessage')),
  ...props
}: Props) => (
  <EmptyStateView
    icon="refresh"
    message={message}
    retryButtonTitle={I18n.t(ext('tryAgainButton'))}
    {...props}
  />
);

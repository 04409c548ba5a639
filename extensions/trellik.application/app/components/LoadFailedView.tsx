import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { EmptyStateView, type StyleInput } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  onRetry: () => void;
  style?: StyleInput;
}

/** Stands where content would that could not be loaded. */
export const LoadFailedView = ({ onRetry, style }: Props) => (
  <EmptyStateView
    icon="refresh"
    message={I18n.t(ext('unexpectedErrorMessage'))}
    onRetry={onRetry}
    retryButtonTitle={I18n.t(ext('tryAgainButton'))}
    style={style}
  />
);

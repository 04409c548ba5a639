import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { EmptyStateView } from '~/platform/kit';
import { ext } from '../const';

/** Fills a screen whose data could not be loaded. */
export const ScreenFailure = ({ onRetry }: { onRetry: () => void }) => (
  <EmptyStateView
    icon="error"
    message={I18n.t(ext('genericListScreen.dataErrorText'))}
    onRetry={onRetry}
    retryButtonTitle={I18n.t(ext('stampPassDetailsScreen.retryButtonText'))}
  />
);

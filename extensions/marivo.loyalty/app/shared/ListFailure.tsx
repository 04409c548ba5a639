import { LoadFailedRow } from '~/extensions/trellik.application/app/components/LoadFailedRow';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext } from '../const';

/** Stands where a list's rows would be when they could not be loaded. */
export const ListFailure = ({ onRetry }: { onRetry: () => void }) => (
  <LoadFailedRow message={I18n.t(ext('genericListScreen.dataErrorText'))} onRetry={onRetry} />
);

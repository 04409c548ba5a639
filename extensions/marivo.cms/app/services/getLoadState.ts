import { isBusy, isError, isInitialized, isValid } from '~/platform/resource-store';

/** What a screen asks about something it loads: at most one of the three is true. */
export function getLoadState(resource: unknown) {
  const error = isError(resource);
  const loading = isBusy(resource);
  return {
    error,
    loading,
    ready: !error && !loading && isInitialized(resource) && isValid(resource),
  };
}

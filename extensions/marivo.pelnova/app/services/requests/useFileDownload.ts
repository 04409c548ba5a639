import { delay } from '../timing';
import { DOUBLE_PRESS, useSingleRun } from '../useSingleRun';
import { type DownloadOptions, downloadFileFromUrl } from './downloadFileFromUrl';

/** Downloads or shares a file for a button: a double press counts once. */
export function useFileDownload(url: string) {
  const { run } = useSingleRun();
  return (options?: DownloadOptions) =>
    run(() => Promise.all([downloadFileFromUrl(url, options), delay(DOUBLE_PRESS)]));
}

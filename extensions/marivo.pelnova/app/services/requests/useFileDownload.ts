import { delay } from '../timing';
import { useSingleRun } from '../useSingleRun';
import { type DownloadOptions, downloadFileFromUrl } from './downloadFileFromUrl';

/** Seconds in which a second press belongs to the first, however quick the download was. */
const DOUBLE_PRESS = 0.5;

/** Downloads or shares a file for a button: a double press counts once. */
export function useFileDownload(url: string) {
  const { run } = useSingleRun();
  return (options?: DownloadOptions) =>
    run(() => Promise.all([downloadFileFromUrl(url, options), delay(DOUBLE_PRESS)]));
}

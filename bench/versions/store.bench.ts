import { open } from '../start/open';
import { compareVersions, once } from './versions';

/** Gives the function of ./records, bundled with the store of a version. */
const getTaker = once(async ({ name }): Promise<() => void> => {
  const page = await open(`${name}/records`, '[data-offers="records"]');
  return page.defaultView!['takeRecords' as any] as any;
});

compareVersions('take 10,000 records into the store, parsing included', async (version) => {
  const takeRecords = await getTaker(version);
  takeRecords();
});

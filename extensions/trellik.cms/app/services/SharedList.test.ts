import { copyStatus, isBusy, type LoadStatus, shouldRefresh } from '~/platform/resource-store';
import { SharedList } from './SharedList';

const screen = {
  props: {},
  state: { searchText: 'brot' },
  refreshInvalidContent: () => undefined,
  checkPermissionStatus: () => undefined,
};

type Stage = 'there' | 'loading' | 'failed';

/** One row that answers the search in that order. */
const answerTo = (query: string, sort: string, stage: Stage) => {
  const status: LoadStatus = {
    validation: stage === 'failed' ? 'invalid' : 'valid',
    busy: stage === 'loading',
    error: stage === 'failed',
    source: { schema: 'acme.bread', tag: '', params: { query: { query, sort } } },
  };
  return copyStatus(status, [{ name: 'Brot' }]);
};

let groups = 0;

/** Two lists share the rows. This one has searched for "bro" and now wants "brot", by name. */
function open(lastToLoad: string, place: string) {
  groups += 1;
  const schema = `acme.bread.${groups}`;
  const [list, other] = [0, 1].map(() => new SharedList(screen, schema, 'query'));
  for (const each of place === 'in front' ? [other, list] : [list, other]) each.open();
  if (lastToLoad !== 'nobody') for (const search of ['bro', 'brot']) list.asks('1', search);
  if (lastToLoad === 'other') other.asks('1', 'kaffee');
  return list;
}

test.each<[string, string, string, string, Stage, string]>([
  // last to load | this list is | the rows answer | by | and are | it shows
  ['this', 'in front', 'brot', 'name', 'there', 'the rows'],
  ['this', 'in front', 'brot', 'name', 'loading', 'the rows, loading'],
  // Until the next answer, what was found before stays.
  ['this', 'in front', 'bro', 'name', 'loading', 'the rows, loading'],
  ['this', 'behind', 'bro', 'name', 'loading', 'nothing, loading'],
  ['this', 'in front', 'kaffee', 'name', 'there', 'nothing, due'],
  ['this', 'in front', 'brot', 'date', 'there', 'nothing, due'],
  // Another order is better than nothing, and another search is worse.
  ['this', 'in front', 'brot', 'date', 'failed', 'the rows'],
  ['this', 'in front', 'kaffee', 'name', 'failed', 'nothing'],
  // The other list's load is none of this one's business, unless it leaves old rows behind.
  ['other', 'in front', 'brot', 'name', 'loading', 'the rows'],
  ['other', 'in front', 'brot', 'name', 'failed', 'the rows, due'],
  ['other', 'in front', 'kaffee', 'name', 'there', 'nothing, due'],
  ['nobody', 'in front', 'brot', 'name', 'there', 'the rows'],
  ['nobody', 'in front', 'kaffee', 'name', 'there', 'nothing, due'],
])(
  'loaded last: %s; this list %s; rows for "%s" by %s, %s: shows %s',
  (lastToLoad, place, search, order, stage, shown) => {
    const list = open(lastToLoad, place);
    const wanted = { selection: '1', searches: ['brot'], orders: ['name'] };
    const rows = list.getRows(answerTo(search, order, stage), wanted);
    const parts = [rows.length > 0 ? 'the rows' : 'nothing'];
    if (isBusy(rows)) parts.push('loading');
    if (shouldRefresh(rows)) parts.push('due');
    expect(parts.join(', ')).toBe(shown);
  },
);

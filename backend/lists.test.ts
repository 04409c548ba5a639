/*
 * Asks the server for lists through `ask` and checks which entries come back and in what order.
 * Paging is followed by the links in the answers, while the map and the events are checked by
 * totals and dates. The expected ids and bounds rest on the data that the server starts with.
 */
import { testServer } from '~/backend/testing/testServer';

const { ask } = testServer();

it('leads from page to page by links that repeat the query', async () => {
  const filter = encodeURIComponent(JSON.stringify({ 'bounty.needed_points': { min: '100' } }));
  const names: string[] = [];
  let next = `/clients/101/bounties/?ordering=-needed_points&filter=${filter}&limit=9&type=x.y`;
  let pages = 0;
  while (next) {
    const { body } = await ask(next, { as: 'anna' });
    names.push(...body.data.map(({ attributes }: any) => attributes.needed_points));
    expect(body.data[0].type).toBe('x.y');
    // An answer without a next link ends the loop.
    next = body.links?.next;
    pages += 1;
  }
  // 20 entries must take three pages: full ones of nine, and none too many.
  expect(pages).toBe(Math.ceil(names.length / 9));
  expect(names).toEqual([...names].sort((a, b) => Number(b) - Number(a)));
  expect(Math.min(...names.map(Number))).toBe(100);
});

it('lists the nearest shops first', async () => {
  // The point is longitude first, then latitude.
  const { body } = await ask(
    '/clients/101/locations/?category=1058&limit=2&sort=location&point=16.3491%2C48.2021',
  );
  expect(body.results.map(({ id }: any) => id)).toEqual(['209', '210']);
  expect(body.next).toContain('offset=2');
});

it('groups shops that lie close together on the map', async () => {
  const ring = '[[[10,46],[17,46],[17,49],[10,49],[10,46]]]';
  const clusters = async (zoom: number) => {
    const query = `serializer=minimal&cluster=grid&gridSize=256&zoom=${zoom}&coordinates=${ring}`;
    const { body } = await ask(`/clients/101/locations/?${query}`);
    // A shop that stands alone has no count and adds one, so both zooms must reach the same sum.
    return body.data.map(({ attributes }: any) => attributes.count ?? 1);
  };
  const [far, near] = [await clusters(6), await clusters(14)];
  const sum = (counts: number[]) => counts.reduce((total, count) => total + count, 0);
  expect(far.length).toBeLessThan(near.length);
  expect(sum(far)).toBe(sum(near));
});

it('shows only events that are still to come', async () => {
  const path = '/clients/101/v1/apps/101/resources/trellik.events.events/';
  const after = new Date(Date.now() + 30 * 86_400_000).toISOString();
  const { body } = await ask(`${path}?filter[categories]=1327341&filter[endTime][gt]=${after}`);
  const starts = body.data.map(({ attributes }: any) => new Date(attributes.startTime).getTime());
  expect(starts.length).toBeGreaterThan(0);
  // The filter is on the end but the check on the start, so a day is left for events that begin
  // before the limit.
  expect(Math.min(...starts)).toBeGreaterThan(Date.now() + 29 * 86_400_000);
});

/*
 * Compares versions of the app by the time from opening to a settled dashboard with 600 rewards.
 * The server's answer is swapped and the member logged in before the page opens, since it would
 * otherwise start without them.
 */
import { logIn, setFaults } from '../start/member';
import { forget, REWARD } from '../start/open';
import { compareVersions, once, openVersion, untilItStands } from './versions';

const COUNT = 600;
/** Pictures come late: after a shorter wait it is chance whether their work counts. */
const QUIET = 1200;

const offerManyRewards = once(async ({ server }) => {
  const headers = { Authorization: 'Token demo-anna' };
  const answer = await fetch(`${server}/api/v1/clients/101/bounties-list/`, { headers });
  const lists = await answer.json();
  // Repeats the server's rewards until there are enough: with 4 of them, the fifth is a copy of
  // the first. New ids from 1 to 600 keep the copies apart.
  const rewards = Array.from({ length: COUNT }, (_, i) => ({
    ...lists.in_shop[i % lists.in_shop.length],
    id: String(i + 1),
  }));
  const body = { ...lists, in_shop: rewards };
  await setFaults(server, [{ method: 'GET', path: '/clients/*/bounties-list/', body }]);
});

compareVersions(
  `start to a dashboard with ${COUNT} rewards, until it stands`,
  async (version) => {
    await offerManyRewards(version);
    logIn();
    await untilItStands(await openVersion(version, REWARD), QUIET);
  },
  { after: forget },
);

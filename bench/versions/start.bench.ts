/*
 * Registers four comparisons of the two versions: a start to the tab bar and one to the reward of
 * a logged-in member, each with a delay of 0 and of 300 ms.
 */
import { logIn, setFaults } from '../start/member';
import { forget, REWARD, TAB } from '../start/open';
import { compareVersions, openVersion } from './versions';

for (const delay of [0, 300]) {
  const answers = delay ? `answers after ${delay} ms` : 'answers at once';
  // With 0 isWaiting is false, with 300 true.
  const options = { isWaiting: delay > 0, after: forget };

  compareVersions(
    `first start to the tab bar, ${answers}`,
    async (version) => {
      await setFaults(version.server, [{ path: '*', delay }]);
      await openVersion(version, TAB);
    },
    options,
  );

  compareVersions(
    `start to a member's first reward, ${answers}`,
    async (version) => {
      await setFaults(version.server, [{ path: '*', delay }]);
      logIn();
      await openVersion(version, REWARD);
    },
    options,
  );
}

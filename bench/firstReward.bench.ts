import { compare } from './compare';
import { logIn, setFaults } from './start/member';
import { forget, open, REWARD, TALL } from './start/open';

const DELAY = 300;

async function openFirstReward(delay: number) {
  await setFaults(process.env.EXPO_PUBLIC_BACKEND_URL!, [{ path: '*', delay }]);
  logIn();
  await open('start/app', REWARD, TALL);
}

/** The settings say what the dashboard shows, then its content is asked for at once. */
const WAITS = 2;

compare({
  title: `first reward of a member, answers after ${DELAY} ms`,
  against: `the same with answers at once, and ${WAITS} times ${DELAY} ms`,
  // Work goes on while it waits, so it ends earlier; with one more answer to wait for, later.
  atMost: 1,
  isWaiting: true,
  ours: () => openFirstReward(DELAY),
  async theirs() {
    await openFirstReward(0);
    await new Promise((resolve) => setTimeout(resolve, WAITS * DELAY));
  },
  after: forget,
});

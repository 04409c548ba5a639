import { compare } from './compare';
import { forget, open } from './start/open';

const DELAY = 300;
const BACKEND = process.env.EXPO_PUBLIC_BACKEND_URL;

const answerAfter = (delay: number) =>
  fetch(`${BACKEND}/__test/faults`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify([{ path: '*', delay }]),
  });

async function openFirstReward(delay: number) {
  await answerAfter(delay);
  const device = { permissions: { notifications: 'granted' } };
  sessionStorage.setItem('device', JSON.stringify(device));
  const session = { access_token: 'demo-anna' };
  localStorage.setItem('app-101:marivo.auth.session', JSON.stringify(session));
  // Tall enough for the rewards, which stand below the dashboard's other entries.
  await open('app', '[data-testid^="reward.item."]', '2400px');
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

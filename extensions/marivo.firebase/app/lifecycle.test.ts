/*
 * Plays several runs of the app in one process to show that a push reported again is not opened
 * again. Each run restores the stored state, builds a store, launches and unmounts; the stored
 * state carries the last push's ID to the next run.
 */
import type { Middleware } from 'redux';
import { createAppStore } from '~/extensions/marivo.loyalty/app/testing/createAppStore';
import { getApp } from '~/extensions/trellik.state/app/getApp';
import { enhancers, flushStore, preloadState } from '~/platform/persistence';
import { ext } from './const';
import { appDidFinishLaunching, appWillUnmount } from './lifecycle';
import { PUSH_NOTIFICATION_CLICKED, type PushAction } from './state/actions';
import { reducer } from './state/reducer';

const opened: unknown[] = [];
const listen: Middleware = () => (next) => (action) => {
  const { type, payload } = action as PushAction;
  if (type === PUSH_NOTIFICATION_CLICKED) opened.push(payload?.notificationData?.poll_id);
  return next(action);
};

/** A run of the app that the given push has started. */
async function run(messageId: string, poll_id: string) {
  const data = { open_type: 'poll_details', poll_id };
  globalThis.device?.set({ initialPush: { messageId, data } });
  await preloadState();
  const extensions = { [ext()]: { reducer }, 'trellik.persist': { enhancers } };
  createAppStore({ middleware: [listen], extensions });
  appDidFinishLaunching(getApp()!);
  // The launch returns before the first push has been read, so the promises get a turn here.
  await new Promise(setImmediate);
  // Without this write the next run would not know the push and would open it again.
  await flushStore();
  appWillUnmount();
}

test('a push that has started the app opens once, though phones report it again after a restart', async () => {
  await run('morning', '1');
  await run('morning', '1');
  expect(opened).toEqual(['1']);
  await run('evening', '2');
  expect(opened).toEqual(['1', '2']);
});

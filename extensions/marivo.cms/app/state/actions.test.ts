/*
 * Checks which sequences of answers let `deleteInstance` succeed, with a mocked backend that gives
 * one answer per try.
 */
import { callBackend } from '~/extensions/marivo.pelnova/app/services/requests/callBackend';
import { deleteInstance } from './actions';

jest.mock('~/extensions/marivo.pelnova/app/services/requests/callBackend');

const LOST = 0;

// A 404 counts as success only after a lost answer, since the first try may already have deleted
// the entry.
test.each([
  [[204], true],
  [[404], false],
  [[LOST, 204], true],
  [[LOST, 404], true],
  [[LOST, 500], false],
  [[LOST, LOST], false],
])('an entry whose deletion is answered with %j is gone: %s', async (answers, isGone) => {
  const left = [...answers];
  jest.mocked(callBackend).mockImplementation(async () => {
    const status = left.shift();
    if (status === LOST) throw new Error('No answer');
    return { status } as Response;
  });
  const deletion = deleteInstance('1')();
  await (isGone ? deletion : expect(deletion).rejects.toThrow());
  // Nothing left over means that every expected try was made.
  expect(left).toEqual([]);
});

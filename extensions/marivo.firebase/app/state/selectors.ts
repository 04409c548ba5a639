/*
 * Reads single values of this extension's slice out of the whole state. The slice takes its type
 * from the reducer, so a key renamed there shows up here as a type error.
 */
import { sliceReader } from '~/extensions/trellik.state/app/sliceReader';
import { ext } from '../const';
import type { reducer } from './reducer';

const sliceOf = sliceReader<typeof reducer>(ext());

export const getReceivedDynamicLink = (state: unknown): string =>
  sliceOf(state).receivedDynamicLink;
export const getKeptPush = (state: unknown) => sliceOf(state).keptPush;
export const getLastPushNotificationId = (state: unknown): string | null =>
  sliceOf(state).lastPushNotificationId;
export const getMemberId = (state: unknown) => sliceOf(state).memberId;
export const getRestartTime = (state: unknown) => sliceOf(state).restartTime;

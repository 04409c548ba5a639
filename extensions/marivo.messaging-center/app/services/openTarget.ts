/*
 * Turns a push into a place in the app and goes there. getTarget only decides, so it can also be
 * asked beforehand whether there is anything to open, while openTarget navigates and does nothing
 * without a target.
 */
import { getDeepLinkAction } from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { hasScreen } from '~/extensions/marivo.pelnova/app/services/navigation/screens';
import { ext } from '../const';
import type { PushRecord } from '../state/types';

const INBOX = ext('MessageList');

/** What a push leads to: its target, else the inbox where the app has one. */
export function getTarget(record: PushRecord, state: unknown) {
  const target = getDeepLinkAction(record);
  // An action without keys means that the push names no target of its own.
  if (Object.keys(target).length > 0) return target;
  return hasScreen(state, INBOX) ? { screen: INBOX } : undefined;
}

export function openTarget(record: PushRecord, state: unknown) {
  const target = getTarget(record, state);
  if (target) resolveDeepLinkNavigation(target, record.isLink ? 'link' : 'outside');
}

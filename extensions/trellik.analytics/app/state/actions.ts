/*
 * Builds the Redux actions that report a viewed screen or a named event, together with the guards
 * that recognise them. Both creators pass their action through one payload check before returning
 * it, so a bad payload throws where the action is made and not later in a middleware. The guards
 * look at the type alone and don't check the payload again.
 */
import { ext } from '../const';

export const SCREEN_VIEW = ext('SCREEN_VIEW');
export const EVENT = ext('EVENT');

export type AnalyticsPayload = Record<string, unknown>;

export interface ScreenViewAction {
  type: typeof SCREEN_VIEW;
  title: string;
  payload: AnalyticsPayload;
}
export interface EventAction {
  type: typeof EVENT;
  /** The kind of thing the event concerns, such as "Event". */
  resource: string;
  action: string;
  payload: AnalyticsPayload;
}

/**
 * Both tests are needed: the tag alone would let class instances through, and the prototype lookup
 * would throw on null, which the tag has already ruled out. Objects made with Object.create(null)
 * pass.
 */
const isPlainRecord = (value: unknown) =>
  Object.prototype.toString.call(value) === '[object Object]' &&
  [Object.prototype, null].includes(Object.getPrototypeOf(value));

function validatePayload<Action extends ScreenViewAction | EventAction>(action: Action): Action {
  if (isPlainRecord(action.payload)) return action;
  const kind = typeof action.payload;
  throw new Error(
    `Analytics action payload must be object, ${kind} provided. Action: ${JSON.stringify(action)}`,
  );
}

/** A screen came to the front. The middleware writes the app's context into the payload itself. */
export const triggerScreenView = (
  title: string,
  payload: AnalyticsPayload = {},
): ScreenViewAction => validatePayload({ type: SCREEN_VIEW, title, payload });

export const triggerEvent = (
  resource: string,
  action: string,
  payload: AnalyticsPayload = {},
): EventAction => validatePayload({ type: EVENT, resource, action, payload });

/**
 * Optional chaining makes null and undefined answer false instead of throwing.
 */
const hasType = (action: unknown, type: string) => (action as { type?: unknown })?.type === type;

export const isScreenViewAction = (action: unknown): action is ScreenViewAction =>
  hasType(action, SCREEN_VIEW);
export const isEventAction = (action: unknown): action is EventAction => hasType(action, EVENT);
export const isAnalyticsAction = (action: unknown): action is ScreenViewAction | EventAction =>
  isScreenViewAction(action) || isEventAction(action);

import type { Action } from 'redux';
import type { ResourceAction, ResourceRequest } from '~/platform/resource-store';

type Thunk<Result> = (dispatch: AppDispatch, getState: () => object) => Result;
type Answer = Extract<ResourceAction, { payload?: unknown }>;

/** A request, or what stands for one. Rejects with the action that reports the failure. */
export type Load = ResourceRequest | Thunk<Promise<Answer>>;

/** All that the store takes. */
export type AppAction = Action | Thunk<unknown>;

/** Gives what the store's middleware makes of an action. */
export interface AppDispatch {
  <Result>(thunk: Thunk<Result>): Result;
  (load: Load): Promise<Answer>;
  // biome-ignore lint/suspicious/noExplicitAny: an extension's own middleware may answer any action
  <Any extends AppAction>(action: Any): any;
}

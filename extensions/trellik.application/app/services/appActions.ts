import { type App, extractNamedExports } from '~/platform/app-builder';
import type { Shortcut } from '../types';

/**
 * What a shortcut may do in place of opening a screen, by extension name, a
 * point and the action's name. One object for the run, filled at start.
 */
export const appActions: Record<string, (shortcut: Shortcut) => unknown> = {};

export function fillAppActions(app: App) {
  for (const [extension, actions] of Object.entries(
    extractNamedExports(app.getExtensions(), 'actions'),
  )) {
    for (const [name, createAction] of Object.entries(actions)) {
      if (typeof createAction !== 'function') continue;
      appActions[`${extension}.${name}`] = (shortcut) => {
        const action = createAction(shortcut);
        // Some have done all there is to do by now.
        return action && app.getStore()?.dispatch(action);
      };
    }
  }
}

/*
 * Forms the names of this extension's state, actions, styles and texts.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.i18n');

/*
 * Creates the helper that carries this extension's name.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.sub-navigation');

/*
 * Creates the extension's `ext`, through which its text and style names are formed.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('marivo.auth');

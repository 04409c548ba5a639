/*
 * Holds the extension's id maker and the schema name under which profiles are requested and
 * stored.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.about');

export const schema = ext('About');

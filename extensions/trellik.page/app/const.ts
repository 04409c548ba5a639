/*
 * Names things within the page extension, its resource schema included.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.page');

export const PAGE_SCHEMA = ext('Page');

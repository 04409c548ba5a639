/*
 * Names the video extension and the schema that its lists, favorites and storage share.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.video');

export const VIDEOS_SCHEMA = ext('Videos');

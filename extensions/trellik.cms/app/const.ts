/*
 * Names the CMS extension and the schemas of its categories and attachments, for use as keys
 * elsewhere.
 */
import { createExt } from '~/platform/app-builder';

export const ext = createExt('trellik.cms');

export const CATEGORIES_SCHEMA = 'trellik.core.categories';
export const IMAGE_ATTACHMENTS_SCHEMA = 'trellik.core.image-attachments';
export const VIDEO_ATTACHMENTS_SCHEMA = 'trellik.core.video-attachments';
export const AUDIO_ATTACHMENTS_SCHEMA = 'trellik.core.audio-attachments';

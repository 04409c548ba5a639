const NAME = 'trellik.cms';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const CATEGORIES_SCHEMA = 'trellik.core.categories';
export const IMAGE_ATTACHMENTS_SCHEMA = 'trellik.core.image-attachments';
export const VIDEO_ATTACHMENTS_SCHEMA = 'trellik.core.video-attachments';
export const AUDIO_ATTACHMENTS_SCHEMA = 'trellik.core.audio-attachments';

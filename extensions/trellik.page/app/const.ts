const NAME = 'trellik.page';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const PAGE_SCHEMA = ext('Page');

const NAME = 'trellik.products';

/** The extension's name, or the name of something that belongs to it. */
export const ext = (resource?: string) => (resource ? `${NAME}.${resource}` : NAME);

export const PRODUCTS_SCHEMA = ext('Products');

/** A record of the style tree, or any part of one. */
export type Style = { readonly [key: string]: any };

/** What every component takes as `style`: a record, or a list of records and empty values. */
export type StyleInput = Style | null | undefined | false | readonly StyleInput[];

import type { ReactNode } from 'react';

/** A colour, a size, a list of shadows: what a theme says, or a record of further values. */
// biome-ignore lint/suspicious/noExplicitAny: themes name what they like, and only its reader knows it
export type StyleValue = any;

/** A record of the style tree, or any part of one. */
export type Style = { readonly [key: string]: StyleValue };

/** What every component takes as `style`: a record, or a list of records and empty values. */
export type StyleInput = Style | null | undefined | false | '' | readonly StyleInput[];

/** What every component of the kit takes beside the props of the primitive it is built on. */
export interface KitProps {
  style?: StyleInput;
  /** Names of variants, divided by blanks; unknown ones are ignored. */
  styleName?: string;
  testID?: string;
  children?: ReactNode;
}

/** A primitive's props with the kit's `style` and `styleName` in place of its own. */
export type Themed<PrimitiveProps> = Omit<PrimitiveProps, keyof KitProps> & KitProps;

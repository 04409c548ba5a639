import type { ReactNode } from 'react';

/** A record of the style tree, or any part of one. */
export type Style = { readonly [key: string]: any };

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

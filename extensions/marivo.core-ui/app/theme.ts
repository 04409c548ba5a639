/*
 * Builds the extension's style tree: one resolver, scoped to this extension, goes to each style
 * function, and the results are spread into one object. If two carried the same key, the later
 * would replace the earlier whole.
 */
import { createScopedResolver, type Style } from '~/platform/kit';
import { ext } from './const';
import { bottomSheetStyleResolver } from './styles/bottomSheet';
import { getCardStyles } from './styles/cards';
import {
  buttonStyleResolver,
  radioStyleResolver,
  sortStyleResolver,
  tabStyleResolver,
} from './styles/controls';

export function createStyles(): Style {
  const resolve = createScopedResolver(ext());
  return {
    ...getCardStyles(resolve),
    ...tabStyleResolver(resolve),
    ...radioStyleResolver(resolve),
    ...buttonStyleResolver(resolve),
    ...sortStyleResolver(resolve),
    ...bottomSheetStyleResolver(resolve),
  };
}

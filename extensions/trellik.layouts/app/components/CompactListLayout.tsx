/*
 * Draws a list with compact rows; `Item` follows the spread props, so an `Item` among them cannot
 * win.
 */
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import { CompactListItem } from './CompactListItem';
import { type Layout, ListLayout, type ListLayoutProps } from './ListLayout';

export const CompactListLayout = connectStyle(ext('CompactListLayout'))(
  (props: ListLayoutProps) => <ListLayout {...props} Item={CompactListItem} />,
) as Layout;

/*
 * Draws a list with large rows. The overlay props concern the rows and not the list, so they are
 * taken out here and travel in `itemProps`, which `ListLayout` spreads onto each `LargeListItem`.
 */
import { connectStyle } from '~/platform/kit';
import { ext } from '../const';
import type { OverlayProps } from './ItemImage';
import { LargeListItem } from './LargeListItem';
import { type Layout, ListLayout, type ListLayoutProps } from './ListLayout';

export const LargeListLayout = connectStyle(ext('LargeListLayout'))(
  ({
    hasOverlay,
    overlayStyleName,
    renderOverlayChild,
    ...props
  }: ListLayoutProps & OverlayProps) => (
    <ListLayout
      {...props}
      Item={LargeListItem}
      itemProps={{ hasOverlay, overlayStyleName, renderOverlayChild }}
    />
  ),
) as Layout<OverlayProps>;

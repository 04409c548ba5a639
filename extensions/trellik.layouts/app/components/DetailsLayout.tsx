/*
 * Shows one of three states of a details page, tested in this order: the skeleton, the empty
 * state, the scrolling page. The first match returns, so a page that is loading shows neither its
 * empty state nor its children.
 */
import type { ComponentType, ReactNode } from 'react';
import {
  connectStyle,
  Divider,
  EmptyStateView,
  type EmptyStateViewProps,
  Heading,
  ScrollView,
  type ScrollViewProps,
  type Style,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { DetailsSkeletonPlaceholder } from './skeletons/DetailsSkeletonPlaceholder';

interface Props {
  isLoading?: boolean;
  /** Shown in place of the page. */
  emptyStateViewProps?: EmptyStateViewProps | null;
  /**
   * A component, not an element. Keep its identity stable between renders: React takes a new
   * function for another type and mounts the picture again.
   */
  LeadImage?: ComponentType | null;
  title?: string;
  onScroll?: ScrollViewProps['onScroll'];
  children?: ReactNode;
  style: Style;
}

/** A page about one thing: its picture, its title, and what the caller puts below. */
export const DetailsLayout = connectStyle(ext('DetailsLayout'))(
  ({ isLoading, emptyStateViewProps, LeadImage, title, onScroll, children }: Props) => {
    if (isLoading) return <DetailsSkeletonPlaceholder />;
    // Any object replaces the page, even one without fields; null or undefined lets the page
    // through.
    if (emptyStateViewProps) return <EmptyStateView {...emptyStateViewProps} />;
    return (
      <ScrollView onScroll={onScroll}>
        {LeadImage ? <LeadImage /> : null}
        <View styleName="solid">
          {title ? (
            <View styleName={LeadImage ? '' : 'lg-gutter-bottom'}>
              <Heading styleName="xl-gutter-top md-gutter-bottom md-gutter-horizontal h-center">
                {title}
              </Heading>
            </View>
          ) : null}
          {children}
          <Divider />
        </View>
      </ScrollView>
    );
  },
);

import type { ReactNode } from 'react';
import { Caption } from '~/platform/kit';

/** Stands above a group of rows on a details screen. */
export const SectionCaption = ({ children }: { children: ReactNode }) => (
  <Caption styleName="bold md-gutter-horizontal lg-gutter-top sm-gutter-bottom">{children}</Caption>
);

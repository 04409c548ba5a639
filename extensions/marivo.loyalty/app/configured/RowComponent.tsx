import type { ReactNode } from 'react';
import { connectStyle, type Style, View } from '~/platform/kit';
import { ext } from '../const';

const RowComponentView = ({ children, style }: { children?: ReactNode; style: Style }) => (
  <View style={style}>{children}</View>
);

/** Puts components beside one another. */
export const RowComponent = connectStyle(ext('RowComponent'))(RowComponentView);

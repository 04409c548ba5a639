import type { ReactNode } from 'react';
import { connectStyle, LinearGradient, type Style, View } from '~/platform/kit';
import { ext } from '../const';

const BottomSheetFooterView = ({ style, children }: { style: Style; children: ReactNode }) => (
  <View style={style.wrapper}>
    <LinearGradient {...style.gradient} />
    {children}
  </View>
);

/** Stays at the bottom of a sheet, whose content fades out above it. */
export const BottomSheetFooter = connectStyle(ext('BottomSheet.FooterWrapper'))(
  BottomSheetFooterView,
);

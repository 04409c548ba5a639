/*
 * Draws the grip inside a styled wrapper and passes the props it receives from the sheet on to
 * `SheetHandle`.
 */
import { connectStyle, SheetHandle, type Style, View } from '~/platform/kit';
import { ext } from '../const';

const BottomSheetHandleView = ({ style, ...props }: { style: Style }) => (
  <View style={style.wrapper}>
    <SheetHandle {...props} style={style.handle} />
  </View>
);

/** The grip above a sheet. */
export const BottomSheetHandle = connectStyle(ext('BottomSheet.Handle'))(BottomSheetHandleView);

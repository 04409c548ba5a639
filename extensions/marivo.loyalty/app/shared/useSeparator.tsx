import { useCallback } from 'react';
import { type Style, View } from '~/platform/kit';

/** Draws what stands between the rows of a list. */
export const useSeparator = (style: Style) => useCallback(() => <View style={style} />, [style]);

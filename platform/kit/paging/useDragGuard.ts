import type { Ref } from 'react';
import type { View } from 'react-native';

/**
 * For the view around pages or maps that are dragged: the end of a drag is no press on what lies
 * under the finger. Phones see to that by themselves.
 */
export const useDragGuard = (): Ref<View> | undefined => undefined;

import type { Ref } from 'react';
import type { View } from 'react-native';

/**
 * For the view around pages that are dragged sideways: the end of a drag is no press on what lies
 * under the finger. Phones see to that by themselves.
 */
export const useDragGuard = (): Ref<View> | undefined => undefined;

import type { AccessibilityProps } from 'react-native';
import { os } from '~/platform/device/system';

/**
 * For a view around the content of a press area with `accessible={false}`. VoiceOver steps over such
 * an area to what lies inside, where only texts would speak; a press on the view reaches the area.
 * iPhones know no tabs: they are selected buttons.
 */
export const speakInside = (label: string, isSelected?: boolean): AccessibilityProps =>
  os() === 'ios'
    ? {
        accessible: true,
        accessibilityLabel: label,
        accessibilityRole: 'button',
        accessibilityState: { selected: isSelected },
      }
    : {};

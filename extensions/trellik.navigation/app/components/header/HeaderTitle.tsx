import { useContext, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { LocalizationContext } from '~/extensions/trellik.i18n/app/services/LocalizationContext';
import { getApplicationName } from '~/platform/device/info';
import { type StyleInput, Text } from '~/platform/kit';
import { translateShortcutTitle } from '../../services/shortcuts';

export interface HeaderTitleProps {
  style?: StyleInput;
  /** The route's name until the screen sets a title of its own. */
  title?: string;
  shortcut?: Shortcut;
}

/** Where the bar's picture stands for the title, screen readers hear what it says. */
const getPictureName = (style: StyleInput | undefined) => {
  const { color }: TextStyle = StyleSheet.flatten(style as TextStyle) ?? {};
  return color === 'transparent' ? getApplicationName() : undefined;
};

/** The shortcut's title until the screen sets another one. */
export function HeaderTitle({ style, title, shortcut }: HeaderTitleProps) {
  useContext(LocalizationContext);
  const [last, setLast] = useState<{ title?: string; chosen?: string }>({ title });
  if (last.title !== title) setLast({ title, chosen: title });

  const chosen = last.title === title ? last.chosen : title;
  const text =
    (chosen ?? (shortcut ? translateShortcutTitle(shortcut) : title)) || getPictureName(style);
  return (
    <Text role={text ? 'heading' : undefined} style={style} numberOfLines={1}>
      {/* Links and pushes may call a screen by a number. */}
      {text && String(text).toUpperCase()}
    </Text>
  );
}

import { isValidElement, type ReactNode } from 'react';
import { describeIcon } from '../engine/kitDefaults';
import { Icon } from './Icon';

interface Content {
  text: string;
  icon?: string | null;
  /** What other components draw can't be known from here. */
  hasOther: boolean;
}

function inspect(node: ReactNode, found: Content = { text: '', hasOther: false }): Content {
  if (Array.isArray(node)) {
    for (const child of node) inspect(child, found);
  } else if (typeof node === 'string' || typeof node === 'number') {
    found.text += node;
  } else if (isValidElement<{ name?: string; children?: ReactNode }>(node)) {
    if (node.type === Icon) found.icon = node.props.name;
    else if (node.props.children === undefined) found.hasOther = true;
    else inspect(node.props.children, found);
  }
  return found;
}

interface Pressable {
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

/**
 * What screen readers call a press area. One that shows only an icon is called after it. A label
 * that repeats the test id is meant for UI automation: any text inside is better to listen to.
 */
export function getSpokenName({ accessibilityLabel, testID, children }: Pressable) {
  if (accessibilityLabel && accessibilityLabel !== testID) return accessibilityLabel;
  const { text, icon, hasOther } = inspect(children);
  if (text) return undefined;
  return (icon && !hasOther ? describeIcon(icon) : undefined) ?? accessibilityLabel;
}

/** The same where the text inside has to be named, too. */
export const getPressName = (area: Pressable): string | undefined =>
  getSpokenName(area) ?? (inspect(area.children).text || undefined);

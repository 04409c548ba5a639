import type { ReactNode } from 'react';
import { connectStyle } from '../engine/connectStyle';
import type { Style, StyleInput } from '../engine/kit';
import { Text, type TextProps } from '../texts';
import { findLinks, type LinkKind } from './findLinks';

export interface LinkMatch {
  type: LinkKind;
  /** The link as it is written in the text. */
  text: string;
}

export interface LinkTextProps extends Omit<TextProps, 'children' | 'onPress'> {
  children?: string | null;
  kinds?: readonly LinkKind[];
  /** Gets a web address, "mailto:" and an address, or "tel:" and a number. */
  onPress?: (url: string, match: LinkMatch) => void;
  linkStyle?: StyleInput;
  /** Longer links are cut where they are shown. */
  maxLinkLength?: number;
}

const ALL_KINDS: readonly LinkKind[] = ['url', 'email', 'phone'];

const cut = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length - 1)}…` : text;

function LinkTextView({
  children,
  kinds = ALL_KINDS,
  onPress,
  linkStyle,
  maxLinkLength = Number.POSITIVE_INFINITY,
  style: { link, ...text },
  ...props
}: LinkTextProps & { style: Style }) {
  const content = children ?? '';
  // A text that may be cut leaves its links to the whole one: the keyboard would stop out of sight.
  const reach = props.numberOfLines ? { tabIndex: -1 as const } : undefined;
  const parts: ReactNode[] = [];
  let end = 0;
  for (const { type, text: written, start, url } of findLinks(content, kinds)) {
    const open = () => onPress?.(url, { type, text: written });
    parts.push(
      content.slice(end, start),
      <Text
        key={start}
        {...reach}
        accessibilityRole="link"
        onPress={open}
        style={[link, linkStyle]}
      >
        {cut(written, maxLinkLength)}
      </Text>,
    );
    end = start + written.length;
  }
  return (
    <Text {...props} style={text}>
      {parts}
      {content.slice(end)}
    </Text>
  );
}

/** A text whose web addresses, e-mail addresses and phone numbers can be pressed. */
export const LinkText = connectStyle('trellik.ui.LinkText')(LinkTextView);

import Autolinker from 'autolinker';
import type { ReactNode } from 'react';
import { connectStyle } from '../engine/connectStyle';
import type { Style, StyleInput } from '../engine/kit';
import { Text, type TextProps } from '../texts';

export type LinkKind = 'url' | 'email' | 'phone';

export interface LinkMatch {
  type: LinkKind;
  /** The link as it is written in the text. */
  text: string;
}

export interface LinkTextProps extends Omit<TextProps, 'children' | 'onPress'> {
  children?: string | null;
  kinds?: readonly LinkKind[];
  /** Gets a web address, "mailto:" and an address, or "tel:" and digits without a leading "+". */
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
  // The parser skips what looks like markup, and this is plain text.
  const matches = Autolinker.parse(content.replaceAll('<', ' '), {
    urls: kinds.includes('url'),
    email: kinds.includes('email'),
    phone: kinds.includes('phone'),
  });

  // A text that may be cut leaves its links to the whole one: the keyboard would stop out of sight.
  const reach = props.numberOfLines ? { tabIndex: -1 as const } : undefined;
  const parts: ReactNode[] = [];
  let end = 0;
  for (const match of matches) {
    const start = match.getOffset();
    const written = match.getMatchedText();
    const url = match.getAnchorHref().replace(/^tel:\+/, 'tel:');
    const open = () => onPress?.(url, { type: match.type as LinkKind, text: written });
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

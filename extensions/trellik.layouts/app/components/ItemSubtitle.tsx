import type { ReactNode } from 'react';
import { Caption, View } from '~/platform/kit';

export interface SubtitleProps {
  /** One line of text, or an element; the captions at the sides then don't show. */
  subtitle?: ReactNode;
  subtitleLeft?: string;
  /** Only beside a left one. */
  subtitleRight?: string;
}

export function ItemSubtitle({ subtitle, subtitleLeft, subtitleRight }: SubtitleProps) {
  if (typeof subtitle === 'string' && subtitle) {
    return <Caption numberOfLines={1}>{subtitle}</Caption>;
  }
  if (subtitle) return subtitle;
  if (!subtitleLeft) return null;
  return (
    <View styleName="horizontal space-between">
      <Caption>{subtitleLeft}</Caption>
      {subtitleRight ? <Caption>{subtitleRight}</Caption> : null}
    </View>
  );
}

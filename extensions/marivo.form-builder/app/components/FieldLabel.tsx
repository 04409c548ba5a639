import type { ReactNode } from 'react';
import { Caption, type Style, View } from '~/platform/kit';

interface Props {
  label: string;
  /** The field no longer shows its label itself. */
  isFilled: boolean;
  style: Style;
  children: ReactNode;
}

/** Keeps the name of a field in sight once something stands in it. */
export const FieldLabel = ({ label, isFilled, style, children }: Props) => (
  <View>
    {children}
    {isFilled ? (
      <Caption numberOfLines={1} maxFontSizeMultiplier={1.2} style={style.label}>
        {label}
      </Caption>
    ) : null}
  </View>
);

import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  connectStyle,
  resolveVariable,
  type Style,
  type StyleInput,
  View,
  type ViewProps,
} from '~/platform/kit';
import { ext } from '../const';
import { shadow as getShadow } from '../styles/shadow';

interface Props extends Omit<ViewProps, 'style'> {
  /** Space between the buttons. */
  gutter?: 'sm' | 'md' | 'lg' | 'xl';
  /** Layout variants of the kit; "vertical" stacks the buttons. */
  styleName?: string;
  /** The buttons. They lose styles of their own; empty entries are skipped. */
  children: ReactNode;
  /** Lifts the group above the page. */
  shadow?: boolean;
  style: Style;
}

const GUTTERS = {
  sm: 'smallGutter',
  md: 'mediumGutter',
  lg: 'largeGutter',
  xl: 'extraLargeGutter',
};
const NO_MARGINS = { marginTop: 0, marginBottom: 0, marginLeft: 0, marginRight: 0 };

function ButtonGroupView({
  gutter = 'sm',
  styleName = 'horizontal h-end v-center',
  children,
  shadow = false,
  style,
  ...props
}: Props) {
  const buttons = Children.toArray(children).filter(isValidElement) as ReactElement<{
    style?: StyleInput;
  }>[];
  const side = styleName.includes('vertical') ? 'marginBottom' : 'marginRight';
  const gap = resolveVariable(GUTTERS[gutter] ?? GUTTERS.sm);
  return (
    <View {...props} styleName={styleName} style={[style, getShadow(shadow ? 3 : 0)]}>
      {buttons.map((button, index) =>
        cloneElement(button, {
          style: index < buttons.length - 1 ? { ...NO_MARGINS, [side]: gap } : NO_MARGINS,
        }),
      )}
    </View>
  );
}

/** Buttons in a row or column with even gaps. */
export const ButtonGroup = connectStyle(ext('ButtonGroup'))(ButtonGroupView);

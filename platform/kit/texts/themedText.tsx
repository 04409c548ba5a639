import type { ReactElement, ReactNode, Ref } from 'react';
import { Animated, Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import {
  drawInside,
  fitFontFace,
  kitDefaults,
  type StyleConnection,
  type Themed,
  useDrawnRoot,
  useResolvedStyle,
} from '../engine/kit';

export interface TextProps extends Themed<NativeTextProps> {
  ref?: Ref<NativeText>;
}

const holdsElements = (children: ReactNode): boolean =>
  Array.isArray(children)
    ? children.some(holdsElements)
    : typeof children === 'object' && !!children;

const isEmpty = (children: ReactNode): boolean =>
  Array.isArray(children)
    ? children.every(isEmpty)
    : children === undefined ||
      children === null ||
      children === '' ||
      typeof children === 'boolean';

/** Makes a text component that draws itself with its own entry of the theme. */
export function themedText(
  name: string,
  defaults?: NativeTextProps,
): (props: TextProps) => ReactElement | null {
  const connection: StyleConnection = {
    styleName: `trellik.ui.${name}`,
    propKeys: ['collapsible'],
    toNative: fitFontFace,
    isText: true,
  };
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each text, at load
  const ThemedText = ({ style, styleName, ...props }: TextProps) => {
    const resolved = useResolvedStyle(connection, styleName, style);
    const Root = useDrawnRoot<NativeTextProps>(NativeText, Animated.Text, resolved.animated);
    if (resolved.style.collapsible && isEmpty(props.children)) return null;
    return drawInside(
      resolved,
      <Root
        allowFontScaling={kitDefaults.allowFontScaling}
        {...defaults}
        {...props}
        style={resolved.native}
      />,
      holdsElements(props.children),
    );
  };
  ThemedText.displayName = name;
  return ThemedText;
}

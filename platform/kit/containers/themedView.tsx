import type { ReactElement, Ref } from 'react';
import { Animated, View as NativeView, type ViewProps as NativeViewProps } from 'react-native';
import {
  drawInside,
  inColumn,
  type StyleConnection,
  type Themed,
  useDrawnRoot,
  useResolvedStyle,
} from '../engine/kit';

export interface ViewProps extends Themed<NativeViewProps> {
  ref?: Ref<NativeView>;
}

/** Makes a container: a plain view that draws itself with its own entry of the theme. */
export function themedView(
  name: string,
  completeNames: StyleConnection['completeNames'] = inColumn,
): (props: ViewProps) => ReactElement {
  const connection: StyleConnection = { styleName: `trellik.ui.${name}`, completeNames };
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each container, at load
  const Container = ({ style, styleName, ...props }: ViewProps) => {
    const resolved = useResolvedStyle(connection, styleName, style);
    const Root = useDrawnRoot<NativeViewProps>(NativeView, Animated.View, resolved.animated);
    return drawInside(resolved, <Root {...props} style={resolved.native} />);
  };
  Container.displayName = name;
  return Container;
}

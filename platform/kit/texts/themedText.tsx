import { type ReactElement, type ReactNode, type Ref, useContext } from 'react';
import { Animated, Text as NativeText, type TextProps as NativeTextProps } from 'react-native';
import { WINDOW_WIDTH } from '../engine/dimensions';
import {
  drawInside,
  enlargeText,
  fitFontFace,
  isEnlarged,
  kitDefaults,
  type StyleConnection,
  type Themed,
  useDrawnRoot,
  useResolvedStyle,
} from '../engine/kit';
import { bindSingleLetters } from './bindSingleLetters';
import { getHyphenation } from './getHyphenation';
import { getSpokenName } from './getSpokenName';
import { keepLastLine } from './keepLastLine';
import { readTextProps } from './readTextProps';
import { SoftHyphens } from './SoftHyphens';
import { TextLimit } from './TextLimit';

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

const AS_LINK = { role: 'link' } as const;

/** How many letters of a title fit a line, also in a card with its margins. */
const countLetters = (fontSize: number) => Math.round((1.3 * WINDOW_WIDTH) / fontSize) || undefined;

/**
 * Larger letters need more lines than the layout allows the usual ones, and break long words, but for
 * a code that the member copies: the hyphens would go with it.
 */
const fitEnlargedText = (
  { numberOfLines, selectable, children }: NativeTextProps,
  letters?: number,
) => ({
  numberOfLines: numberOfLines && Math.max(3, 2 * numberOfLines),
  children:
    !selectable && typeof children === 'string' ? (
      <SoftHyphens letters={letters}>{bindSingleLetters(children, true)}</SoftHyphens>
    ) : (
      children
    ),
});

/** What the member can copy gets no signs that aren't its own. */
const bindText = ({ selectable, children }: NativeTextProps) =>
  typeof children === 'string' && !selectable && { children: bindSingleLetters(children) };

const fitTitle = ({ numberOfLines, selectable, children }: NativeTextProps, letters?: number) =>
  typeof children === 'string' &&
  !selectable &&
  numberOfLines !== 1 && { children: <SoftHyphens letters={letters}>{children}</SoftHyphens> };

/** Makes a text component that draws itself with its own entry of the theme. */
export function themedText(
  name: string,
  defaults?: NativeTextProps,
): (props: TextProps) => ReactElement | null {
  const connection: StyleConnection = {
    styleName: `trellik.ui.${name}`,
    propKeys: ['collapsible'],
    toNative: (style) => keepLastLine(fitFontFace(style)),
    isText: true,
  };
  const isTitle = defaults?.role === 'heading';
  // biome-ignore lint/correctness/noComponentHookFactories: made once for each text, at load
  const ThemedText = ({ style, styleName, ...given }: TextProps) => {
    const props = readTextProps(given);
    const resolved = useResolvedStyle(connection, styleName, style);
    const limit = useContext(TextLimit);
    const Root = useDrawnRoot<NativeTextProps>(NativeText, Animated.Text, resolved.animated);
    if (resolved.style.collapsible && isEmpty(props.children)) return null;
    const size = {
      allowFontScaling: props.allowFontScaling ?? kitDefaults.allowFontScaling,
      maxFontSizeMultiplier: props.maxFontSizeMultiplier ?? limit,
    };
    const fitText = isEnlarged(size) ? fitEnlargedText : isTitle ? fitTitle : undefined;
    const letters = isTitle ? countLetters(resolved.style.fontSize) : undefined;
    const bound = bindText(props);
    return drawInside(
      resolved,
      <Root
        android_hyphenationFrequency={props.selectable ? 'none' : getHyphenation()}
        {...(props.onPress ? !props.accessibilityRole && AS_LINK : defaults)}
        {...props}
        {...(props.accessibilityLabel && { accessibilityLabel: getSpokenName(props) })}
        {...bound}
        {...fitText?.({ ...props, ...bound }, letters)}
        {...size}
        style={enlargeText(resolved.native, size)}
      />,
      holdsElements(props.children),
    );
  };
  ThemedText.displayName = name;
  return ThemedText;
}

// The tree of native views, as React draws it.

/** A number of points, or a share such as "50%". */
export type Length = number | string;

/** What React Native and the packages set on their native views, as far as somebody reads it here. */
export type Props = {
  accessibilityElementsHidden?: boolean;
  accessibilityLabel?: string;
  accessibilityViewIsModal?: boolean;
  accessible?: boolean;
  activityState?: number;
  alignItems?: string;
  alignSelf?: string;
  android_hyphenationFrequency?: string;
  animationType?: 'none' | 'fade' | 'slide';
  aspectRatio?: number;
  bottom?: Length;
  columnGap?: Length;
  coordinate?: { latitude: number; longitude: number };
  display?: string;
  flex?: number;
  flexBasis?: Length;
  flexDirection?: string;
  flexGrow?: number;
  flexShrink?: number;
  flexWrap?: string;
  fontSize?: number;
  gap?: Length;
  height?: Length;
  horizontal?: boolean;
  image?: { uri?: string };
  importantForAccessibility?: string;
  initialPage?: number;
  inputAccessoryViewButtonLabel?: string;
  inset?: Length;
  justifyContent?: string;
  keyboardType?: string;
  left?: Length;
  lineHeight?: number;
  maxHeight?: Length;
  maxLength?: number;
  maxWidth?: Length;
  messagingModuleName?: string;
  minHeight?: Length;
  minWidth?: Length;
  mostRecentEventCount?: number;
  newSource?: { uri?: string };
  numberOfLines?: number;
  onLayout?: boolean;
  onLoad?: boolean;
  opacity?: number;
  paddingBottom?: Length;
  paddingTop?: Length;
  path?: string;
  placeholder?: string;
  pointerEvents?: string;
  position?: string;
  resizeMethod?: string;
  right?: Length;
  rowGap?: Length;
  source?: Picture[];
  src?: Picture[];
  testID?: string;
  text?: string;
  top?: Length;
  visible?: boolean;
  width?: Length;
  zIndex?: number;
};

interface Picture {
  uri?: string;
}

export interface View {
  /** The same in each drawing. */
  tag: number;
  /** Its name at the natives, such as "RCTText". */
  viewName: string;
  props: Props;
  children: View[];
  handle: Handle;
}

/** React's own handle of a view: the same in each drawing, and the target of the events. */
export interface Handle {
  /** What the component was given. */
  stateNode?: { canonical?: { currentProps?: Record<string, unknown> } };
}

/** A view with those around it, from the inside out. */
export type Entry = [view: View, around: View[]];

/** Sends an event from a view to React. */
export type Dispatch = (view: View, event: string, payload?: object) => void;

export interface Size {
  width: number;
  height: number;
}

/** In points: in the view around it, and on the screen. */
export interface Frame extends Size {
  x: number;
  y: number;
  pageX: number;
  pageY: number;
}

export const isField = ({ viewName }: View) => /TextInput/.test(viewName);
export const isModal = ({ viewName }: View) => /ModalHostView/.test(viewName);

/** React Native draws views with a higher `zIndex` later. */
export const sortByHeight = (children: View[]) =>
  children.some(({ props }) => props.zIndex)
    ? [...children].sort((one, other) => (one.props.zIndex ?? 0) - (other.props.zIndex ?? 0))
    : children;

/*
 * Wraps the kit's `Sheet` with the handle, backdrop, header and footer that sheets here share. The
 * header is the first child of the scroll view and sticks to its top, while the footer lies
 * outside the scroll view. Opening is up to the owner through `ref`; closing also happens here, by
 * the close button or by dragging the sheet to its lowest point.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  type ReactNode,
  type RefObject,
  useRef,
} from 'react';
import type { Text as NativeText } from 'react-native';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import {
  resolveVariable,
  Sheet,
  SheetBackdrop,
  type SheetProps,
  type SheetRef,
  SheetScrollView,
  SheetTouchable,
} from '~/platform/kit';
import { ext } from '../const';
import { BottomSheetButton } from './BottomSheetButton';
import { BottomSheetFooter } from './BottomSheetFooter';
import { BottomSheetHandle } from './BottomSheetHandle';
import { BottomSheetHeader } from './BottomSheetHeader';

export interface BottomSheetProps extends Omit<SheetProps, 'ref' | 'onChange' | 'children'> {
  /** The owner opens the sheet with `ref.current.expand()`. */
  ref: RefObject<SheetRef | null>;
  /** Each gets `TouchableComponent` and `isChildOfBottomSheet`, to adapt its presses and buttons. */
  children: ReactNode;
  /** After each change of resting point. */
  onChange?: () => void;
  /** Further props of the scrolling content. */
  innerWrapperProps?: object;
  /**
   * Gets none of the props that are handed to `children`; without it no footer is drawn.
   */
  FooterComponent?: ReactNode;
  /**
   * False also drops the close button and `HeaderRightComponent`, which are drawn inside the
   * header.
   */
  showHeader?: boolean;
  /**
   * Serves as the sheet's `label` too, even when the header is hidden.
   */
  headerText?: string;
  HeaderRightComponent?: ReactNode;
  showCloseButton?: boolean;
}

type BackdropProps = Parameters<typeof SheetBackdrop>[0];

/**
 * Both functions stand outside the component to stay the same between renders; React remounts a
 * component whose type is a new function each time.
 */
const drawBackdrop = (props: BackdropProps) => <SheetBackdrop {...props} opacity={0.3} />;
const drawHandle = (props: object) => <BottomSheetHandle {...props} />;
/**
 * Position of the header among the children of the scroll view, so nothing may be placed before it
 * there.
 */
const FIRST_CHILD = [0];
/**
 * Cloned onto each direct child that is an element, overriding props of the same name; text passes
 * unchanged. A fragment counts as one child, so the elements inside it do not get them.
 */
const FOR_CHILDREN = { TouchableComponent: SheetTouchable, isChildOfBottomSheet: true };

/** A sheet from the bottom of the screen with a header that stays and content that scrolls. */
export function BottomSheet({
  ref,
  children,
  onChange,
  innerWrapperProps,
  FooterComponent,
  showHeader = true,
  headerText = '',
  HeaderRightComponent,
  showCloseButton = true,
  ...props
}: BottomSheetProps) {
  const backgroundColor = resolveVariable('backgroundColor');
  const heading = useRef<NativeText>(null);
  const close = () => ref.current?.close();
  const closeButton = (
    <BottomSheetButton
      styleName="textual"
      iconName="close"
      accessibilityLabel={I18n.t(ext('bottomSheet.closeLabel'))}
      onPress={close}
    />
  );
  // The caller's props come first, so those set below win over them. On the scroll view it is the
  // other way round: `innerWrapperProps` comes last, and a `contentContainerStyle` in it replaces
  // the whole default style.
  return (
    <Sheet
      {...props}
      ref={ref}
      label={headerText}
      heading={heading}
      handleComponent={drawHandle}
      backdropComponent={drawBackdrop}
      onChange={(index) => {
        if (index === 0) close(); // dragged down to the lowest point
        // Runs for index 0 as well, after the closing has been requested, and is not told the
        // index.
        onChange?.();
      }}
    >
      <SheetScrollView
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={showHeader ? FIRST_CHILD : undefined}
        contentContainerStyle={{ backgroundColor, flexGrow: 1 }}
        {...innerWrapperProps}
      >
        {showHeader ? (
          <BottomSheetHeader
            titleText={headerText}
            titleRef={heading}
            showSeparator
            backgroundColor={backgroundColor}
            LeftComponent={showCloseButton ? closeButton : null}
            RightComponent={HeaderRightComponent}
          />
        ) : null}
        {Children.map(children, (child) =>
          isValidElement(child) ? cloneElement(child, FOR_CHILDREN) : child,
        )}
      </SheetScrollView>
      {FooterComponent ? <BottomSheetFooter>{FooterComponent}</BottomSheetFooter> : null}
    </Sheet>
  );
}

import { memo, type ReactNode, type RefObject } from 'react';
import {
  Sheet,
  SheetBackdrop,
  type SheetProps,
  type SheetRef,
  SheetScrollView,
} from '~/platform/kit';

export interface BottomSheetProps extends Omit<SheetProps, 'ref' | 'onChange' | 'children'> {
  /** The owner opens the sheet with `ref.current.expand()`. */
  ref: RefObject<SheetRef | null>;
  children: ReactNode;
  /** After each change of resting point. */
  onChange?: () => void;
  /** Props of the scrolling content. */
  innerWrapperProps?: object;
}

const drawBackdrop = (props: Parameters<typeof SheetBackdrop>[0]) => (
  <SheetBackdrop {...props} opacity={0.3} />
);

/** A plain sheet for any content; it is closed at first. */
export const BottomSheet = memo(
  ({ ref, children, onChange, innerWrapperProps, ...props }: BottomSheetProps) => (
    <Sheet
      backdropComponent={drawBackdrop}
      {...props}
      ref={ref}
      onChange={(index) => {
        if (index === 0) ref.current?.close(); // dragged down to the lowest point
        onChange?.();
      }}
    >
      <SheetScrollView {...innerWrapperProps}>{children}</SheetScrollView>
    </Sheet>
  ),
);

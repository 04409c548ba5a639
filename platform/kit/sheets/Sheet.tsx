import BottomSheet, {
  type BottomSheetBackgroundProps,
  type BottomSheetProps,
} from '@gorhom/bottom-sheet';
import {
  type ReactNode,
  type Ref,
  type RefObject,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type HostInstance, StyleSheet, View, type ViewStyle } from 'react-native';
import { drawInside, type StyleInput, useResolvedStyle } from '../engine/kit';
import { FeedsDriver } from '../scrolling/scrollDriver';
import { useBackButton } from '../useBackButton';
import { useIsInFront } from '../useIsInFront';
import { useDialogFocus } from './useDialogFocus';

export interface SheetRef {
  /** Moves the sheet to its highest resting point. */
  expand(): void;
  close(): void;
  snapToIndex(index: number): void;
}

export interface SheetProps
  extends Omit<BottomSheetProps, 'style' | 'snapPoints' | 'onChange' | 'children'> {
  ref?: Ref<SheetRef>;
  /** Resting points, lowest first. */
  snapPoints?: (number | string)[];
  /** The resting point the sheet starts at; -1 is closed. */
  index?: number;
  onChange?: (index: number) => void;
  /** Read out when the sheet opens. */
  label?: string;
  /** The text inside that phones' screen readers begin with. */
  heading?: RefObject<HostInstance | null>;
  style?: StyleInput;
  styleName?: string;
  children?: ReactNode;
}

const connection = { styleName: 'trellik.ui.Sheet', startsAfresh: true };
// In a window that grows, the package leaves the closed sheet where the old one ended. Browsers would
// step into it with the tab key, scroll it into sight, and press it there.
const unseen = { opacity: 0, visibility: 'hidden' } as ViewStyle;
const ground = { backgroundColor: 'white', borderRadius: 15 };
const SheetBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[ground, style]} />
);

const DEFAULT_SNAP_POINTS = [-1, '80%'];

/** A sheet that comes up from the bottom. Its children are there while it is closed, too. */
export function Sheet({
  ref,
  snapPoints = DEFAULT_SNAP_POINTS,
  index = -1,
  onChange,
  onAnimate,
  onClose,
  label,
  heading,
  style,
  styleName,
  children,
  ...props
}: SheetProps) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [isClosed, setIsClosed] = useState(index === -1);
  const sheet = useRef<BottomSheet>(null);
  useImperativeHandle(ref, () => sheet.current!);
  const close = () => sheet.current?.close();
  useBackButton(!isClosed, close);
  const isInFront = useIsInFront() && !isClosed;
  const frame = useDialogFocus(isInFront, close, heading);

  // The package moves the sheet whenever it gets another list.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same points in a new list are no change
  const points = useMemo(
    // With a point at -1 the backdrop would cover the screen from the start.
    () => snapPoints.map((point) => (point === -1 ? 1 : point)),
    [snapPoints.join()],
  );
  return drawInside(
    resolved,
    <FeedsDriver value={false}>
      <View
        ref={frame}
        accessibilityViewIsModal={isInFront} // iPhones leave out what lies beside it
        style={[StyleSheet.absoluteFill, isClosed && unseen]}
        pointerEvents={isClosed ? 'none' : 'box-none'}
      >
        <BottomSheet
          enableDynamicSizing={false}
          // Else the package would make one control of it, and hide the content from screen readers.
          accessible={false}
          accessibilityRole={null}
          accessibilityLabel={null}
          backgroundComponent={SheetBackground}
          backgroundStyle={resolved.style.background}
          {...props}
          ref={sheet}
          index={index}
          snapPoints={points}
          onAnimate={(from, to, ...positions) => {
            setIsClosed(false);
            onAnimate?.(from, to, ...positions);
          }}
          onChange={(at) => {
            setIsClosed(at === -1);
            onChange?.(at);
          }}
          // A sheet that is closed before it has arrived reports no change.
          onClose={() => {
            setIsClosed(true);
            onClose?.();
          }}
          style={resolved.native}
        >
          <View role="dialog" aria-modal aria-label={label} tabIndex={-1} style={{ flex: 1 }}>
            {children}
          </View>
        </BottomSheet>
      </View>
    </FeedsDriver>,
    true,
  );
}

import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { drawInside, type KitProps, useResolvedStyle } from '../engine/kit';
import { Pager, type PagerRef } from './Pager';
import { PagerContext } from './PagerContext';
import { usePagerSize } from './usePagerSize';

export interface HorizontalPagerProps<Item> extends Omit<KitProps, 'children'> {
  data: readonly Item[];
  renderPage: (page: Item, index: number) => ReactNode;
  selectedIndex?: number;
  /** Called when a page has come to rest. */
  onIndexSelected?: (index: number) => void;
  bounces?: boolean;
  scrollEnabled?: boolean;
  /** How many pages are kept on each side of the one shown; all by default. */
  windowSize?: number;
  /** Lies over all pages. */
  renderOverlay?: () => ReactNode;
}

const connection = { styleName: 'trellik.ui.HorizontalPager' };

/** Pages as wide as the pager, turned sideways. Where nothing gives it a height, its pages do. */
export function HorizontalPager<Item>({
  data,
  renderPage,
  selectedIndex = 0,
  onIndexSelected,
  windowSize,
  renderOverlay,
  style,
  styleName,
  testID,
  ...props
}: HorizontalPagerProps<Item>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [index, setIndex] = useState(selectedIndex);
  const pager = useRef<PagerRef>(null);
  const settled = useRef(selectedIndex);
  const turnTo = (page: number) => pager.current?.turnTo(page);

  useEffect(() => {
    if (selectedIndex !== settled.current) pager.current?.turnTo(selectedIndex);
  }, [selectedIndex]);

  const settle = (page: number) => {
    settled.current = page;
    onIndexSelected?.(page);
  };
  const size = usePagerSize();

  return drawInside(
    resolved,
    <View testID={testID} style={resolved.native} onLayout={size.measurePlace}>
      <View style={size.contentStyle}>
        <Pager
          {...props}
          ref={pager}
          data={data}
          renderPage={(page, at) => (
            <View style={size.pageStyle} onLayout={(event) => size.measurePage(at, event)}>
              {renderPage(page, at)}
            </View>
          )}
          width={size.width}
          height={size.height}
          index={index}
          onIndexChange={setIndex}
          onSettle={settle}
          keeps={windowSize}
        />
      </View>
      <PagerContext value={turnTo}>{renderOverlay?.()}</PagerContext>
    </View>,
  );
}

/*
 * Draws data as pages in an endless pager with a row of dots over it. The shown index lives here:
 * the pager reports it through `onIndexChange`, and it flows back into both the pager and the
 * dots. A pressed dot doesn't set the index but asks the pager to turn, and the index follows as
 * the pages move. Without data only the sized, empty view is left.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { Spinner } from '../containers';
import { drawInside, type KitProps, type StyleInput, useResolvedStyle } from '../engine/kit';
import { PageIndicators } from './PageIndicators';
import { Pager, type PagerRef } from './Pager';

export interface CarouselProps<Item> extends Omit<KitProps, 'children'> {
  data?: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyExtractor?: (item: Item, index: number) => string;
  width: number;
  height: number;
  autoplay?: boolean;
  /** Seconds between two turns. */
  autoplayTimeout?: number;
  dotStyle?: StyleInput;
  /** Laid over `dotStyle`. */
  activeDotStyle?: StyleInput;
  /** Of the row of dots. */
  paginationStyle?: StyleInput;
}

const connection = { styleName: 'trellik.ui.Carousel' };

/** Pages that turn by themselves, the first one after the last. */
export function Carousel<Item>({
  data = [],
  renderItem,
  keyExtractor,
  width,
  height,
  autoplay = true,
  autoplayTimeout = 6,
  dotStyle,
  activeDotStyle,
  paginationStyle,
  style,
  styleName,
  testID,
}: CarouselProps<Item>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const [index, setIndex] = useState(0);
  const pager = useRef<PagerRef>(null);
  // A single page has nowhere to go, so looping, the timer, scrolling and the dots all hang on
  // this. With three items and the default timeout the pager turns every 6 * 1000 = 6000
  // milliseconds; with one item it gets `undefined` and stands still.
  const turns = data.length > 1;
  return drawInside(
    resolved,
    <View testID={testID} style={[{ width, height }, resolved.native]}>
      {data.length > 0 ? (
        <Pager
          ref={pager}
          data={data}
          renderPage={renderItem}
          keyExtractor={keyExtractor}
          width={width}
          height={height}
          index={index}
          onIndexChange={setIndex}
          endless={turns}
          turnsEvery={turns && autoplay ? autoplayTimeout * 1000 : undefined}
          scrollEnabled={turns}
          keeps={1}
          placeholder={
            <View style={resolved.style.unloaded}>
              <Spinner />
            </View>
          }
        />
      ) : null}
      {turns ? (
        <PageIndicators
          styleName="overlay-bottom"
          count={data.length}
          activeIndex={index}
          onSelect={(page) => pager.current?.turnTo(page)}
          dotStyle={dotStyle}
          activeDotStyle={activeDotStyle}
          style={paginationStyle}
        />
      ) : null}
    </View>,
  );
}

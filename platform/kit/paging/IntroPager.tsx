import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { createStepGuard } from '../createStepGuard';
import { drawInside, type KitProps, type StyleInput, useResolvedStyle } from '../engine/kit';
import { TextLimit, Touchable } from '../texts';
import { PageIndicators } from './PageIndicators';
import { Pager, type PagerRef } from './Pager';
import { DOT_ROOM } from './theme';
import { usePagerSize } from './usePagerSize';

interface SlideInfo<Slide> {
  item: Slide;
  index: number;
  dimensions: { width: number; height: number };
}

export interface IntroPagerProps<Slide> extends Omit<KitProps, 'children'> {
  slides: readonly Slide[];
  renderSlide: (info: SlideInfo<Slide>) => ReactNode;
  keyExtractor?: (slide: Slide, index: number) => string;
  /** The four draw what the button shows; the press is the pager's. */
  renderSkipButton?: () => ReactNode;
  renderPreviousButton?: () => ReactNode;
  renderNextButton?: () => ReactNode;
  renderDoneButton?: () => ReactNode;
  onSkip?: () => void;
  onDone?: () => void;
  dotStyle?: StyleInput;
  /** Laid over `dotStyle`. */
  activeDotStyle?: StyleInput;
}

const connection = { styleName: 'trellik.ui.IntroPager' };

/** Slides that lead into the app, with a way on and a way back below them. */
export function IntroPager<Slide>({
  slides,
  renderSlide,
  keyExtractor,
  renderSkipButton,
  renderPreviousButton,
  renderNextButton,
  renderDoneButton,
  onSkip,
  onDone,
  dotStyle,
  activeDotStyle,
  style,
  styleName,
  testID,
}: IntroPagerProps<Slide>) {
  const resolved = useResolvedStyle(connection, styleName, style);
  const parts = resolved.style;
  const [index, setIndex] = useState(0);
  const pager = useRef<PagerRef>(null);
  /** The page it rests on or turns to: a press while it turns counts from there. */
  const goal = useRef(0);
  const turnTo = (page: number) => {
    goal.current = Math.min(Math.max(page, 0), slides.length - 1);
    pager.current?.turnTo(goal.current);
  };
  const [guard] = useState(createStepGuard);
  /** What the buttons do. They change with the slide, so a double press could also end them all. */
  const press = (act?: () => void) => () => {
    if (guard.isNew()) return;
    guard.mark();
    act?.();
  };
  const size = usePagerSize();
  /** As wide as the left side has to be at the least, to keep the dots in the middle. */
  const half = (size.width - slides.length * DOT_ROOM) / 2 - (parts.bar.padding ?? 0);
  const isFirst = index === 0;
  const isLast = index >= slides.length - 1;

  return drawInside(
    resolved,
    <View testID={testID} style={resolved.native}>
      <View style={parts.slides} onLayout={size.measurePlace}>
        <View style={size.contentStyle}>
          <Pager
            ref={pager}
            data={slides}
            renderPage={(item, at) => (
              <View style={size.pageStyle}>
                {renderSlide({ item, index: at, dimensions: size })}
              </View>
            )}
            keyExtractor={keyExtractor}
            width={size.width}
            height={size.height}
            index={index}
            onIndexChange={setIndex}
            onSettle={(page) => {
              goal.current = page;
            }}
            bounces={false}
          />
        </View>
      </View>
      <TextLimit value={size.width < 360 ? 1 : 1.2}>
        <View style={parts.bar}>
          <View style={parts.left}>
            <Touchable
              testID={isFirst ? 'introPager.skip' : 'introPager.previous'}
              onPress={press(isFirst ? onSkip : () => turnTo(goal.current - 1))}
            >
              {isFirst ? renderSkipButton?.() : renderPreviousButton?.()}
            </Touchable>
            <View style={{ width: half }} />
          </View>
          <PageIndicators
            count={slides.length}
            activeIndex={index}
            onSelect={turnTo}
            dotStyle={dotStyle}
            activeDotStyle={activeDotStyle}
          />
          <View style={parts.right}>
            <Touchable
              testID={isLast ? 'introPager.done' : 'introPager.next'}
              onPress={press(isLast ? onDone : () => turnTo(goal.current + 1))}
            >
              {isLast ? renderDoneButton?.() : renderNextButton?.()}
            </Touchable>
          </View>
        </View>
      </TextLimit>
    </View>,
  );
}

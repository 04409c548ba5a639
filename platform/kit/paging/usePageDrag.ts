import { useMemo, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface PageDrag {
  width: number;
  count: number;
  /** How far the pages lie to the left, as a negative length. */
  offset: SharedValue<number>;
  endless: boolean;
  bounces: boolean;
  enabled: boolean;
  /** Called with the page that has come to rest. */
  onSettle: (index: number) => void;
}

/** Points a second from which on a drag turns the page, however short it was. */
const FLICK = 300;

/**
 * Drags pages sideways. The carousel's own drag turns back whatever is held still before it is let
 * go; here the page that shows most of itself stays.
 */
export function usePageDrag({
  width,
  count,
  offset,
  endless,
  bounces,
  enabled,
  onSettle,
}: PageDrag) {
  const [isTouched, setIsTouched] = useState(false);
  const start = useSharedValue(0);
  const gesture = useMemo(() => {
    const last = -(count - 1) * width;
    return (
      Gesture.Pan()
        .enabled(enabled)
        // Android would take two fingers that spread for a drag before it sees them enlarge a picture.
        .maxPointers(1)
        // Moving up or down scrolls whatever the pages stand in.
        .activeOffsetX([-10, 10])
        .failOffsetY([-15, 15])
        .onStart(() => {
          start.value = offset.value;
          scheduleOnRN(setIsTouched, true);
        })
        .onUpdate(({ translationX }) => {
          const next = start.value + translationX;
          const inside = endless ? next : Math.min(0, Math.max(last, next));
          offset.value = bounces ? inside + (next - inside) / 3 : inside;
        })
        .onEnd(({ velocityX }) => {
          const first = Math.round(-start.value / width);
          const shown = -offset.value / width;
          const isFlick = Math.abs(velocityX) > FLICK;
          const wanted = isFlick ? first - Math.sign(velocityX) : Math.round(shown);
          const page = endless ? wanted : Math.min(count - 1, Math.max(0, wanted));
          const timing = { duration: 300, easing: Easing.out(Easing.cubic) };
          offset.value = withTiming(-page * width, timing, (finished) => {
            if (finished) scheduleOnRN(onSettle, ((page % count) + count) % count);
          });
        })
        .onFinalize(() => {
          scheduleOnRN(setIsTouched, false);
        })
    );
  }, [width, count, offset, start, endless, bounces, enabled, onSettle]);
  return { gesture, isTouched };
}

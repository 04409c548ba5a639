// Swipes from the left edge, which iPhones know as a way back: the app's stacks wait for them.
import { wait } from '../../hands';
import type { Models, Phone } from '../../types';
import type { View } from '../tree';

/** Of react-native-gesture-handler's `RNGestureHandlerState.h`. */
const [BEGAN, ACTIVE, END] = [2, 4, 5];

interface Config {
  enabled?: boolean;
  hitSlop?: { right?: number };
}
interface Handler {
  name: string;
  tag: number;
  config: Config;
  /** The tag of the view that it listens on. */
  view?: number;
}

export function createGestureModels(phone: Phone): Models {
  const handlers = new Map<number, Handler>();
  /** What waits for a swipe on a view; also where the swipe is switched off. */
  const findCard = ({ tag }: View) =>
    [...handlers.values()].find(
      ({ name, view, config }) =>
        view === tag && name === 'PanGestureHandler' && (config.hitSlop?.right ?? 0) < 0,
    );

  /** The innermost card in front takes the swipe, or else the next one around it. */
  phone.swipeBack = async () => {
    await phone.until(() => phone.isSplashHidden, 'the end of the splash screen');
    await phone.rest(); // the screen slides in
    const front = phone.views.listReachable().findLast(([node]) => findCard(node));
    const cards = front ? [front[0], ...front[1]].map(findCard) : [];
    const card = cards.find((each) => each && each.config.enabled !== false);
    if (!card) return;
    const end = { translationX: phone.screen.width, translationY: 0, velocityX: 0, velocityY: 0 };
    const send = (state: number, oldState: number) =>
      phone.emit('onGestureHandlerStateChange', {
        handlerTag: card.tag,
        target: card.view,
        state,
        oldState,
        ...end,
      });
    send(ACTIVE, BEGAN);
    await wait(20);
    send(END, ACTIVE);
    await wait(60);
    await phone.rest();
  };

  return {
    turbo: {
      RNGestureHandlerModule: {
        install: () => true,
        createGestureHandler: (name: string, tag: number, config: Config) =>
          void handlers.set(tag, { name, tag, config }),
        attachGestureHandler: (tag: number, view: number) =>
          void Object.assign(handlers.get(tag) ?? {}, { view }),
        updateGestureHandler: (tag: number, config: Config) =>
          void Object.assign(handlers.get(tag) ?? {}, { config }),
        dropGestureHandler: (tag: number) => void handlers.delete(tag),
      },
    },
  };
}

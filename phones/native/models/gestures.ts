// @ts-nocheck
// Swipes from the left edge, which iPhones know as a way back: the app's stacks wait for them.
import { wait } from '../../hands';

const [BEGAN, ACTIVE, END] = [2, 4, 5];

export function createGestureModels(phone) {
  const handlers = new Map();
  /** What waits for a swipe on a view; also where the swipe is switched off. */
  const findCard = ({ tag }) =>
    [...handlers.values()].find(
      ({ name, view, config }) =>
        view === tag && name === 'PanGestureHandler' && config.hitSlop?.right < 0,
    );

  /** The innermost card in front takes the swipe, or else the next one around it. */
  phone.swipeBack = async () => {
    await phone.until(() => phone.isSplashHidden, 'the end of the splash screen');
    await wait(300); // the screen slides in
    const front = phone.views.listReachable().findLast(([node]) => findCard(node));
    const cards = front ? [front[0], ...front[1]].map(findCard).filter(Boolean) : [];
    const card = cards.find(({ config }) => config.enabled !== false);
    if (!card) return;
    const end = { translationX: phone.screen.width, translationY: 0, velocityX: 0, velocityY: 0 };
    const send = (state, oldState) =>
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
    await wait(200);
  };

  return {
    turbo: {
      RNGestureHandlerModule: {
        install: () => true,
        createGestureHandler: (name, tag, config) => void handlers.set(tag, { name, tag, config }),
        attachGestureHandler: (tag, view) => void Object.assign(handlers.get(tag) ?? {}, { view }),
        updateGestureHandler: (tag, config) =>
          void Object.assign(handlers.get(tag) ?? {}, { config }),
        dropGestureHandler: (tag) => void handlers.delete(tag),
      },
    },
    expo: {},
  };
}

// A finger on a view: React says which view takes the touch.
import type { Dispatch, Frame, View } from './tree';

interface Tree {
  dispatch: Dispatch;
  frameOf(view: View): Frame;
}

export function createTouch({ dispatch, frameOf }: Tree) {
  let responder: View | undefined;

  return {
    setIsJSResponder(node: View, isResponder: boolean) {
      responder = isResponder ? node : undefined;
    },
    /** A touch that becomes a press if some view takes it; tells which one did. */
    async touch(node: View) {
      const { pageX, pageY, width, height } = frameOf(node);
      const point = {
        identifier: 1,
        target: node.tag,
        pageX: pageX + width / 2,
        pageY: pageY + height / 2,
        locationX: width / 2,
        locationY: height / 2,
        force: 1,
      };
      const send = (type: string, isDown: boolean) => {
        const changed = { ...point, timestamp: performance.now() };
        const touches = isDown ? [changed] : [];
        dispatch(node, type, {
          ...changed,
          touches,
          changedTouches: [changed],
          targetTouches: touches,
        });
      };
      responder = undefined;
      send('topTouchStart', true);
      await new Promise((resolve) => setTimeout(resolve, 20));
      const taken = responder;
      send('topTouchEnd', false);
      return taken;
    },
  };
}

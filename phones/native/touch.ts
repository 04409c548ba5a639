// @ts-nocheck
// A finger on a view: React says which view takes the touch.

export function createTouch({ dispatch, frameOf }) {
  let responder;

  return {
    setIsJSResponder(node, isResponder) {
      responder = isResponder ? node : undefined;
    },
    /** A touch that becomes a press if some view takes it; tells which one did. */
    async touch(node) {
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
      const send = (type, touches) => {
        const timestamp = performance.now();
        const changed = { ...point, timestamp };
        dispatch(node, type, {
          ...changed,
          touches: touches.map(() => changed),
          changedTouches: [changed],
          targetTouches: touches.map(() => changed),
        });
      };
      responder = undefined;
      send('topTouchStart', [point]);
      await new Promise((resolve) => setTimeout(resolve, 20));
      const taken = responder;
      send('topTouchEnd', []);
      return taken;
    },
  };
}

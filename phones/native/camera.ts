// @ts-nocheck
// The camera. iPhones give each view one of its own. Android has one for all views: a view that comes
// takes it from the others, and one that goes takes it from everybody; none takes it back by itself.

const VIEW = 'ViewManagerAdapter_ExpoCamera';
/** From the view to its picture; phones need about that long. */
const OPENING_MS = 200;

export function createCamera(phone) {
  const isShared = phone.os === 'android';
  /** By the tags of the views. */
  const cameras = new Map();

  const loseAll = () => {
    for (const camera of cameras.values()) {
      clearTimeout(camera.timer);
      camera.isRunning = false;
    }
  };
  function begin(node) {
    if (isShared) loseAll();
    const camera = { isRunning: false, hasRun: false };
    camera.timer = setTimeout(() => {
      Object.assign(camera, { isRunning: true, hasRun: true });
      phone.views.dispatch(node, 'topCameraReady');
    }, OPENING_MS);
    cameras.set(node.tag, camera);
  }
  function end(tag) {
    if (isShared) loseAll();
    clearTimeout(cameras.get(tag).timer);
    cameras.delete(tag);
  }

  return {
    /** Hears of each drawing. Android may make new views before it deletes the old ones. */
    draw(nodes) {
      const views = nodes.filter(({ viewName }) => viewName === VIEW);
      for (const view of views) if (!cameras.has(view.tag)) begin(view);
      const drawn = new Set(views.map(({ tag }) => tag));
      for (const tag of [...cameras.keys()]) if (!drawn.has(tag)) end(tag);
    },
    /** Whether the phone shows its mark for a camera in use. */
    isOn: () => [...cameras.values()].some(({ isRunning }) => isRunning),
    /** The view in front, once its camera runs. */
    findRunning() {
      const [node] = phone.views.list().findLast(([view]) => view.viewName === VIEW) ?? [];
      return cameras.get(node?.tag)?.isRunning && node;
    },
    takePicture(tag) {
      const camera = cameras.get(tag);
      if (camera?.isRunning) return phone.takePhoto();
      if (!isShared) phone.report('native', 'A picture before the camera runs may end the app');
      if (camera && !camera.hasRun) return new Promise(() => {});
      throw new Error('Failed to capture image');
    },
  };
}

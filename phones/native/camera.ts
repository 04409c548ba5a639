// The camera. iPhones give each view one of its own. Android has one for all views (`unbindAll` in
// expo-camera's `ExpoCameraView.kt`): a view that comes takes it from the others, and one that goes
// takes it from everybody; none takes it back by itself.
import type { Camera, Phone } from '../types';
import type { View } from './tree';

const VIEW = 'ViewManagerAdapter_ExpoCamera';
/** From the view to its picture; phones need about that long. */
const OPENING_MS = 200;

interface OpenCamera {
  isRunning: boolean;
  hasRun: boolean;
  timer?: ReturnType<typeof setTimeout>;
}

export function createCamera(phone: Phone): Camera {
  const isShared = phone.os === 'android';
  /** By the tags of the views. */
  const cameras = new Map<number, OpenCamera>();

  const loseAll = () => {
    for (const camera of cameras.values()) {
      clearTimeout(camera.timer);
      camera.isRunning = false;
    }
  };
  function begin(node: View) {
    if (isShared) loseAll();
    const camera: OpenCamera = { isRunning: false, hasRun: false };
    camera.timer = setTimeout(() => {
      Object.assign(camera, { isRunning: true, hasRun: true });
      phone.views.dispatch(node, 'topCameraReady');
    }, OPENING_MS);
    cameras.set(node.tag, camera);
  }
  function end(tag: number) {
    if (isShared) loseAll();
    clearTimeout(cameras.get(tag)?.timer);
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
    isOn: () => [...cameras.values()].some(({ isRunning }) => isRunning),
    findRunning() {
      const [node] = phone.views.list().findLast(([view]) => view.viewName === VIEW) ?? [];
      return node && cameras.get(node.tag)?.isRunning ? node : undefined;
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

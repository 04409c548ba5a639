// What react-native-maps makes of the markers that React gives it. On Android it keeps a list of its own
// (`features` in `MapView.java`), which falls out of step when a marker is put between others; on
// iPhones it can't load the picture of a marker.
import type { Maps, Phone, Pin } from '../types';
import { type Dispatch, sortByHeight, type View } from './tree';

const isMap = ({ viewName }: View) => /^RNMaps(Google)?MapView$/.test(viewName);
const isMarker = ({ viewName }: View) => viewName === 'RNMapsMarker';

/** A marker's tag, and its place among the others. */
type Move = [tag: number, index: number];

interface NativeMap {
  draw(markers: View[], isInWindow: boolean): void;
  list(): Pin[];
}

/** The moves with which React Native leads from one order to the next: first all removals, from the end. */
function findMoves(before: number[], after: number[]) {
  const removed: Move[] = [];
  const inserted: Move[] = [];
  const early = new Set<number>();
  let [from, to] = [0, 0];
  while (from < before.length || to < after.length) {
    const tag = before[from];
    if (from < before.length && tag === after[to]) {
      from++;
      to++;
    } else if (from < before.length && (early.has(tag) || !after.includes(tag))) {
      removed.unshift([tag, from++]);
    } else {
      early.add(after[to]);
      inserted.push([after[to], to++]);
    }
  }
  return { removed, inserted };
}

/** Android's map: `features` is the list of the package, `pins` what Google's map shows. */
function createAndroidMap(): NativeMap {
  let order: number[] = [];
  let features: number[] = [];
  let saved: number[] | undefined;
  const nodes = new Map<number, View>();
  const pinOf = new Map<number, Pin>();
  const pins = new Set<Pin>();

  const add = (tag: number, index: number) => {
    const pin = { node: nodes.get(tag)! };
    pins.add(pin);
    pinOf.set(tag, pin);
    // It puts the marker in place of the one that is there.
    if (features.length >= index) features[index] = tag;
  };
  const remove = (tag: number, index: number) => {
    // React Native takes a marker that isn't where it should be for one that has already gone.
    if (features[index] !== tag) return;
    features.splice(index, 1);
    pins.delete(pinOf.get(tag)!);
  };
  return {
    draw(children, isInWindow) {
      if (isInWindow && saved) {
        // Google's map begins anew with what the list holds.
        const kept = saved;
        saved = undefined;
        for (const [index, tag] of kept.entries()) if (tag !== undefined) add(tag, index);
      }
      const next = sortByHeight(children);
      for (const node of next) nodes.set(node.tag, node);
      const after = next.map(({ tag }) => tag);
      const { removed, inserted } = findMoves(order, after);
      order = after;
      for (const [tag, index] of removed) if (!saved) remove(tag, index);
      for (const [tag, index] of inserted) {
        if (saved) saved[index] = tag;
        else add(tag, index);
      }
      for (const node of next) {
        const pin = pinOf.get(node.tag);
        if (pin) Object.assign(pin, { node, picture: readPicture(node) });
      }
      if (!isInWindow && !saved) {
        saved = features;
        features = [];
        pins.clear();
      }
    },
    list: () => [...pins],
  };
}

/** Without the old bridge, the package of iPhones never gets the picture that `image` names. */
function createAppleMap(): NativeMap {
  let markers: View[] = [];
  return {
    draw(children) {
      markers = children;
    },
    list: () =>
      markers
        .filter(({ children, props }) => children.length > 0 || !props.image)
        .map((node) => ({ node, picture: readPicture(node) })),
  };
}

const readPicture = ({ props, children }: View): string | undefined =>
  props.image?.uri ??
  children.map((child) => child.props.source?.[0]?.uri ?? readPicture(child)).find(Boolean);

export function createMaps(phone: Phone, dispatch: Dispatch): Maps {
  const isAndroid = phone.os === 'android';
  const maps = new Map<number, NativeMap>();

  return {
    draw(views, isInWindow) {
      const found = views.filter(([node]) => isMap(node));
      for (const tag of maps.keys())
        if (!found.some(([node]) => node.tag === tag)) maps.delete(tag);
      for (const entry of found) {
        const [{ tag, children }] = entry;
        const map = maps.get(tag) ?? (isAndroid ? createAndroidMap() : createAppleMap());
        maps.set(tag, map);
        map.draw(children.filter(isMarker), isInWindow(entry));
      }
    },
    pins: () => [...maps.values()].at(-1)?.list() ?? [],
    press({ node }) {
      const { coordinate } = node.props;
      const event = { action: 'marker-press', id: '', coordinate, position: { x: 0, y: 0 } };
      dispatch(node, 'topPress', event);
      const [map] = phone.views.list().findLast(([view]) => view.children.includes(node)) ?? [];
      if (map) dispatch(map, 'topMarkerPress', event);
    },
    /** A map that the app moves: iPhones only tell when it has arrived. */
    move(map, region, duration) {
      const event = { region: JSON.parse(region), isGesture: false };
      setTimeout(() => {
        if (isAndroid) dispatch(map, 'topRegionChange', event);
        dispatch(map, 'topRegionChangeComplete', event);
      }, duration);
    },
  };
}

/** As long as a layer may take to leave. */
const LEAVING_MS = 1000;

interface Layer {
  /** Others have left with their screens, and come back with them. */
  isInFront(): boolean;
  close(): void;
}

/** The last one lies on top. */
const layers: Layer[] = [];

/** Gives what ends it. */
export function noteLayer(layer: Layer) {
  layers.push(layer);
  return () => {
    layers.splice(layers.indexOf(layer), 1);
  };
}

const getInFront = () => layers.filter((layer) => layer.isInFront());

/**
 * Closes what lies over the screen in front, from the top: of two that leave at once, iPhones close
 * only the inner one. A layer that asks first keeps those below it.
 */
export function closeLayers(open = getInFront()) {
  const top = open.pop();
  if (!top) return;
  top.close();
  setTimeout(() => {
    if (!layers.includes(top)) closeLayers(open.filter((layer) => layers.includes(layer)));
  }, LEAVING_MS);
}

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

/**
 * From the top: of two that leave at once, iPhones close only the inner one. A layer that asks first
 * keeps those below it.
 */
function close(open: Layer[]) {
  const top = open.pop();
  if (!top) return;
  top.close();
  setTimeout(() => {
    if (!layers.includes(top)) close(open.filter((layer) => layers.includes(layer)));
  }, LEAVING_MS);
}

/**
 * Gives what closes the layers that are open now, as far as they lie over the screen that is in front
 * by then. What opens in between is the member's own doing.
 */
export function takeOpenLayers(): () => void {
  const open = [...layers];
  return () => close(open.filter((layer) => layers.includes(layer) && layer.isInFront()));
}

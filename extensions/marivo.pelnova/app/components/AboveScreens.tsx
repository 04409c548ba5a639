import { Fragment, type ReactNode, useEffect, useId, useSyncExternalStore } from 'react';

let layers: { id: string; content: ReactNode }[] = [];
let notify: (() => void) | undefined;

function place(id: string, content?: ReactNode) {
  const others = layers.filter((layer) => layer.id !== id);
  layers = content ? [...others, { id, content }] : others;
  notify?.();
}

function subscribe(listener: () => void) {
  notify = listener;
  return () => {
    notify = undefined;
  };
}

const getLayers = () => layers;

/** Draws modals above all screens that would otherwise leave with the one that has them. */
export function AboveScreens({ children }: { children: ReactNode }) {
  const id = useId();
  useEffect(() => place(id, children), [id, children]);
  useEffect(() => () => place(id), [id]);
  return null;
}

/** Stands once, beside the screens. */
export const LayersAboveScreens = () =>
  useSyncExternalStore(subscribe, getLayers, getLayers).map(({ id, content }) => (
    <Fragment key={id}>{content}</Fragment>
  ));

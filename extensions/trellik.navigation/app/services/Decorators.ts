import { lazyRecord } from '~/platform/app-builder';
import type { ScreenComponent, Screens } from '../types';

export type Decorator = (screen: ScreenComponent) => ScreenComponent;

const decorators: Decorator[] = [];
let globalDecorator: Decorator | undefined;

/** What React itself keeps on a component; everything else is the screen's own mark. */
const REACT_STATICS = new Set([
  'length',
  'name',
  'prototype',
  'caller',
  'callee',
  'arguments',
  'arity',
  '$$typeof',
  'type',
  'compare',
  'render',
  'childContextTypes',
  'contextType',
  'contextTypes',
  'defaultProps',
  'displayName',
  'getDefaultProps',
  'getDerivedStateFromError',
  'getDerivedStateFromProps',
  'mixins',
  'propTypes',
]);

function copyStatics(from: ScreenComponent, to: ScreenComponent) {
  for (const key of Reflect.ownKeys(from)) {
    if (REACT_STATICS.has(String(key))) continue;
    const descriptor = Object.getOwnPropertyDescriptor(from, key);
    if (descriptor) Object.defineProperty(to, key, descriptor);
  }
}

export function registerDecorator(decorator?: Decorator) {
  if (decorator) decorators.push(decorator);
}

export const getDecorators = () => decorators;

/** Composes what is registered so far: the first decorator wraps the screen directly. */
export function createGlobalDecorator() {
  const registered = [...decorators];
  globalDecorator = (screen) =>
    registered.reduce((inner, decorate) => {
      const outer = decorate(inner);
      if (outer !== screen) copyStatics(screen, outer);
      return outer;
    }, screen);
}

export const getGlobalDecorator = () => globalDecorator;

/** Each screen is decorated when it is first shown. */
export function decorateScreens(screens: Screens): Screens {
  const decorate = globalDecorator;
  if (!decorate) {
    throw new Error('GlobalDecorator was not created. Please call createGlobalDecorator() first.');
  }
  return lazyRecord(Object.keys(screens), (name) => decorate(screens[name]));
}

/** Wrappers that every screen of the app receives. */
export const Decorators = {
  registerDecorator,
  getDecorators,
  createGlobalDecorator,
  getGlobalDecorator,
  decorateScreens,
};

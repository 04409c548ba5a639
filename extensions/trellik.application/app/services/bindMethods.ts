import { Component } from 'react';

/**
 * Binds all methods of a component's classes to the instance: each can be handed to a child, and a
 * derived class can still replace it.
 */
export function bindMethods<Props, State>(instance: Component<Props, State>) {
  let level = Object.getPrototypeOf(instance);
  for (; level instanceof Component; level = Object.getPrototypeOf(level)) {
    for (const [name, { value }] of Object.entries(Object.getOwnPropertyDescriptors(level))) {
      if (name === 'constructor' || Object.hasOwn(instance, name)) continue;
      if (typeof value === 'function') Object.assign(instance, { [name]: value.bind(instance) });
    }
  }
}

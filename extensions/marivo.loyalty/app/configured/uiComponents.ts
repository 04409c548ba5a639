import type { ComponentType } from 'react';

/** What a configured list hands to each of its rows, beside the configured properties. */
export interface ListItemProps<Item = unknown> {
  item: Item;
  index: number;
}

const components = new Map<string, ComponentType<any>>();

/** Lets configured lists draw their rows with a component of this name. */
export function registerUiComponent(name: string, component: ComponentType<any>) {
  components.set(name, component);
}

export const getUiComponent = (name = ''): ComponentType<any> | undefined => components.get(name);

import type { AnyComponent } from '~/platform/app-builder';

/** What a configured list hands to each of its rows, beside the configured properties. */
export interface ListItemProps<Item = unknown> {
  item: Item;
  index: number;
}

const components = new Map<string, AnyComponent>();

/** Lets configured lists draw their rows with a component of this name. */
export function registerUiComponent(name: string, component: AnyComponent) {
  components.set(name, component);
}

export const getUiComponent = (name = ''): AnyComponent | undefined => components.get(name);

import type { ReactNode } from 'react';
import type { Shortcut } from '~/extensions/trellik.application/app/types';
import { getExtension } from '~/extensions/trellik.state/app/getExtension';
import type { AnyComponent } from '~/platform/app-builder';
import { useOnOpen } from '~/platform/kit';

/** A component of a configured screen. */
export interface GenericComponentNode {
  /** Under which the component is registered. */
  name?: string | null;
  props?: {
    children?: GenericComponentNode | GenericComponentNode[];
    [name: string]: unknown;
  } | null;
  /** Identifies the component for automated checks. */
  id?: string | null;
}

/** A load that a component needs. A tree runs each name once, and again when it is refreshed. */
export interface FetchDependency {
  name: string;
  func: () => unknown;
}

/** What a configured tree hands to each of its components, beside the configured properties. */
export interface TreeComponentProps {
  testID?: string;
  /** The screen's menu item. */
  shortcut?: Shortcut;
  /** Announces the component's loads; called once, when it mounts. */
  componentMounted?: (show: boolean, dependencies?: FetchDependency[]) => void;
  /** Tells whether there is something to see; only for components that can be empty. */
  reportData?: (hasData: boolean) => void;
  children?: ReactNode;
}

const components = new Map<string, AnyComponent>();

/** Components that belong to extensions which an app may lack. */
const OPTIONAL: Record<string, () => unknown> = {
  PelnovaCustomerCard: () => getExtension('marivo.loyalty-card')?.PelnovaCustomerCard,
  PageComponent: () => getExtension('marivo.page')?.components?.PageComponent,
};

/** Lets configured screens use a component under this name; a later one takes its place. */
export function registerGenericTreeComponent(name: string, component: AnyComponent) {
  components.set(name, component);
}

export function getGenericTreeComponent(name: string) {
  const optional = Object.hasOwn(OPTIONAL, name) ? OPTIONAL[name]() : undefined;
  return (optional as AnyComponent | undefined) ?? components.get(name);
}

/** Announces a component's loads to the tree around it, when it mounts. */
export function useTreeLoads(
  componentMounted: TreeComponentProps['componentMounted'],
  dependencies: FetchDependency[],
  show = true,
) {
  useOnOpen(() => componentMounted?.(show, dependencies));
}

import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';

/** A component of a configured screen. */
export interface GenericComponentNode {
  /** Under which the component is registered. */
  name?: string | null;
  props?: { children?: GenericComponentNode | GenericComponentNode[]; [name: string]: any } | null;
  /** Identifies the component for automated checks. */
  id?: string | null;
}

/** A screen as the backend's settings describe it. */
interface ScreenConfiguration {
  components?: GenericComponentNode[];
  props?: Record<string, any>;
}

interface OwnProps {
  route?: Route;
  configurationKey?: string;
}

/** The props of a configured screen: its route parameters, and over them what the settings say. */
export function getScreenProps(state: unknown, props: OwnProps): Record<string, any> {
  const params = getRouteParams(props);
  const configurationKey: string =
    params.shortcut?.settings?.configurationKey ||
    props.configurationKey ||
    params.configurationKey ||
    '';
  const screens = getPelnaSettings(state, 'navigation')?.screens ?? {};
  const screen: ScreenConfiguration | undefined =
    configurationKey && Object.hasOwn(screens, configurationKey)
      ? screens[configurationKey]
      : undefined;
  return {
    ...params,
    ...(screen && { componentsList: screen.components }),
    configurationKey,
    ...screen?.props,
  };
}

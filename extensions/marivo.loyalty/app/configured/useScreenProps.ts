import { shallowEqual, useSelector } from 'react-redux';
import { getPelnaSettings } from '~/extensions/marivo.auth/app/state/selectors';
import { getRouteParams } from '~/extensions/trellik.navigation/app/services/navigation';
import type { Route } from '~/extensions/trellik.navigation/app/types';

interface OwnProps {
  route?: Route;
  configurationKey?: string;
}

function getScreenProps(state: object, props: OwnProps) {
  const params = getRouteParams(props);
  const configurationKey: string =
    params.shortcut?.settings?.configurationKey ||
    props.configurationKey ||
    params.configurationKey ||
    '';
  const screens = getPelnaSettings(state, 'navigation')?.screens ?? {};
  const screen =
    configurationKey && Object.hasOwn(screens, configurationKey)
      ? screens[configurationKey]
      : undefined;
  return {
    ...params,
    ...(Array.isArray(screen?.components) && { componentsList: screen.components }),
    configurationKey,
    ...screen?.props,
  };
}

/**
 * The props of a configured screen: its route parameters, and over them what the settings say. Of
 * those, `Configured` are the ones that the caller reads itself.
 */
export const useScreenProps = <Configured = unknown>(props: OwnProps) =>
  useSelector(
    (state: object) => getScreenProps(state, props) as { configurationKey: string } & Configured,
    shallowEqual,
  );

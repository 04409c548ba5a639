import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import type { HeaderButtonProps } from '~/extensions/trellik.navigation/app/components/header/HeaderIconButton';
import { HeaderTextButton } from '~/extensions/trellik.navigation/app/components/header/HeaderTextButton';
import { ext } from '../const';

/** Draws the header's button that changes between the list and the map. */
export const drawMapToggle = (isMap: boolean, toggle: () => void) => (props: HeaderButtonProps) => (
  <HeaderTextButton
    {...props}
    title={I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton'))}
    onPress={toggle}
  />
);

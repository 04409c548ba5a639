import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { Button, type Style, Text } from '~/platform/kit';
import { ext } from '../../const';

interface Props {
  isMap: boolean;
  onPress: () => void;
  testID: string;
  style: Style;
}

/** The header's button that changes between the list and the map. */
export const MapToggle = ({ isMap, onPress, testID, style }: Props) => (
  <Button styleName="clear" onPress={onPress} testID={testID}>
    <Text style={style}>{I18n.t(ext(isMap ? 'navBarListViewButton' : 'navBarMapViewButton'))}</Text>
  </Button>
);

/*
 * Draws a theme as a touchable row with its title and a checkbox icon. It keeps no state: `active`
 * chooses the icon, and a press hands the whole theme to `onPress`, if there is one.
 */
import { connectStyle, Icon, Row, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import type { Theme } from '../state/types';

interface Props {
  theme: Theme;
  active?: boolean;
  onPress?(theme: Theme): void;
  style: Style;
}

function ThemeListItemView({ theme, active = false, onPress, style }: Props) {
  return (
    <Touchable onPress={() => onPress?.(theme)}>
      <Row styleName="small" style={style.container}>
        <View styleName="vertical">
          <Text style={style.text}>{theme.title}</Text>
        </View>
        <Icon name={active ? 'checkbox-on' : 'checkbox-off'} />
      </Row>
    </Touchable>
  );
}

export const ThemeListItem = connectStyle(ext('ThemeListItem'))(ThemeListItemView);

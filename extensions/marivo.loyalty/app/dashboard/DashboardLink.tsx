/*
 * Draws a centred link whose look comes entirely from the style of the screen around it.
 */
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /**
   * Name of a translated text, not the words themselves: it goes through `ext` and `I18n.t`.
   */
  text: string;
  onPress(): void;
  style: Style;
}

/** An underlined text that leads on. */
export const DashboardLink = ({ text, onPress, style }: Props) => (
  <Touchable
    accessibilityRole="link"
    onPress={onPress}
    styleName="center md-gutter-top md-gutter-bottom"
  >
    <View style={style.underlineStyle}>
      <Text style={style.dashboardTextStyle}>{I18n.t(ext(text))}</Text>
    </View>
  </Touchable>
);

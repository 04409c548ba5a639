/*
 * Draws one row for a language: its name, its native name where the ISO 639-1 list has one, and a
 * checkbox that shows whether it is the current one.
 */
import ISO6391 from 'iso-639-1';
import { connectStyle, Icon, Row, type Style, Text, Touchable, View } from '~/platform/kit';
import { ext } from '../const';
import { resolveLanguageNamePerLocale } from '../services/Languages';

interface Props {
  locale: string;
  /** Whether this is the current language. */
  active?: boolean;
  onPress?(locale: string): void;
  style: Style;
}

/** The app's own code for Slovenian is that of Sinhalese. */
const getLanguageCode = (locale: string) => (locale === 'si' ? 'sl' : locale);

function LanguageListItemView({ locale, active = false, onPress, style }: Props) {
  // Only the names use the mapped code. A press hands back the locale as it came, so 'si' is shown
  // as 'sl' but reported as 'si'.
  const code = getLanguageCode(locale);
  const localisedName = ISO6391.getNativeName(code);
  return (
    <Touchable onPress={() => onPress?.(locale)}>
      <Row styleName="small" style={style.container}>
        <View styleName="vertical">
          <Text style={style.text}>{resolveLanguageNamePerLocale(code)}</Text>
          {localisedName ? <Text style={style.localisedText}>{localisedName}</Text> : null}
        </View>
        <Icon name={active ? 'checkbox-on' : 'checkbox-off'} />
      </Row>
    </Touchable>
  );
}

export const LanguageListItem = connectStyle(ext('LanguageListItem'))(LanguageListItemView);

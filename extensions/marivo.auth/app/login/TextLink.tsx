import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { getTestProps, Text, Touchable } from '~/platform/kit';
import { ext } from '../const';

interface Props {
  /** Below the extension's texts. */
  textKey: string;
  onPress: () => void;
  testID: string;
}

/** A way on that is a plain text in the middle of the screen. */
export const TextLink = ({ textKey, onPress, testID }: Props) => (
  <Touchable
    accessibilityRole="link"
    styleName="md-gutter-vertical"
    onPress={onPress}
    {...getTestProps(testID)}
  >
    <Text styleName="h-center">{I18n.t(ext(textKey))}</Text>
  </Touchable>
);

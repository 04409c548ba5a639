/*
 * Draws a controlled check box beside HTML text: the ticked state stays with the caller, and the
 * same HTML goes both to the text view and, through getSpokenText, into the label that screen
 * readers announce for the box.
 */
import { getTestProps, type Style, type StyleInput, View } from '~/platform/kit';
import { getSpokenText } from '../services/format/text';
import { PelnaCheckBox } from './PelnaCheckBox';
import { PelnaHtml, type PelnaHtmlProps } from './PelnaHtml';

interface Props extends Pick<PelnaHtmlProps, 'html' | 'customTagStyles' | 'customHandleLinkPress'> {
  checked: boolean;
  onChange: (checked: boolean) => void;
  boxStyle?: Style;
  style?: StyleInput;
  /**
   * Marks the box, not the whole row; when it is left out or empty, no test props are set.
   */
  testID?: string;
}

/** A box to tick, and beside it the text that the member agrees to. */
export const ConsentRow = ({ checked, onChange, boxStyle, style, testID, ...text }: Props) => (
  <View styleName="horizontal v-center" style={style}>
    <PelnaCheckBox
      checked={checked}
      onChange={onChange}
      style={boxStyle}
      {...(testID && getTestProps(testID))}
      accessibilityLabel={getSpokenText(text.html)}
    />
    <View styleName="flexible md-gutter-left">
      <PelnaHtml styleName="" {...text} />
    </View>
  </View>
);

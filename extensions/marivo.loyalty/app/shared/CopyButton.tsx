/*
 * Draws an icon button that hands its text to the clipboard when pressed. The icon is only 20
 * high, so hitSlop extends the area that takes touches by 12 on each side.
 */
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { copyToClipboard } from '~/extensions/marivo.pelnova/app/services/copyToClipboard';
import { describeIcon, Touchable } from '~/platform/kit';
import COPY_TO_CLIPBOARD_ICON from '../assets/copy-icon.png';

interface Props {
  text: string;
  color?: string;
  testID: string;
}

/** Puts a code into the clipboard. */
export const CopyButton = ({ text, color, testID }: Props) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={describeIcon('copy')}
    hitSlop={12}
    onPress={() => copyToClipboard(text)}
    testID={testID}
  >
    <PelnaIcon iconName="copy" iconPath={COPY_TO_CLIPBOARD_ICON} height={20} color={color} />
  </Touchable>
);

/*
 * Draws a touchable text and turns its configured action into a navigation when pressed.
 */
import {
  type DeepLinkPayload,
  getDeepLinkAction,
} from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { type Style, Text, Touchable } from '~/platform/kit';

interface Props {
  linkText?: string;
  action?: DeepLinkPayload;
  style?: { containerStyle?: Style; textStyle?: Style };
  testID?: string;
}

/** A text that opens something. */
export function LinkComponent({
  linkText = '',
  action,
  style = {},
  testID = 'linkComponent',
}: Props) {
  // The action is worked out at the press, not while drawing. An empty result means that there is
  // nothing to open, and the press then has no effect.
  const open = () => {
    const target = getDeepLinkAction(action);
    if (Object.keys(target).length > 0) resolveDeepLinkNavigation(target, 'settings');
  };
  return (
    <Touchable style={style.containerStyle} onPress={open} testID={testID}>
      <Text style={style.textStyle}>{linkText}</Text>
    </Touchable>
  );
}

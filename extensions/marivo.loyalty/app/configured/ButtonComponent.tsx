import {
  PelnaButton,
  type PelnaButtonProps,
} from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import {
  type DeepLinkPayload,
  getDeepLinkAction,
} from '~/extensions/marivo.pelnova/app/services/links/getDeepLinkAction';
import { resolveDeepLinkNavigation } from '~/extensions/marivo.pelnova/app/services/links/resolveDeepLinkNavigation';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { type Style, Text } from '~/platform/kit';
import { ext } from '../const';
import { getButtonAction } from './getButtonAction';

interface Props extends PelnaButtonProps {
  /** Names one of the built-in actions. */
  buttonKey?: string;
  /** Opens something else in place of the built-in action. */
  action?: DeepLinkPayload;
  /** The built-in action's own label when empty. */
  text?: string;
  withIcon?: boolean;
  style?: { button?: Style; container?: Style; icon?: Style; text?: Style };
}

/** A button whose action a configuration chooses. */
export function ButtonComponent({
  buttonKey = '',
  action,
  text = '',
  withIcon = false,
  iconName = '',
  iconUri = '',
  style = {},
  testID = 'generic.button',
  ...props
}: Props) {
  const dispatch = useAppDispatch();
  const builtIn = getButtonAction(buttonKey);
  const target = getDeepLinkAction(action);
  const hasTarget = Object.keys(target).length > 0;
  // An extension that it needs may be missing.
  if (!hasTarget && !props.onPress && builtIn.isAvailable?.() === false) return null;
  const press = () => {
    if (hasTarget) resolveDeepLinkNavigation(target, 'settings');
    else if (builtIn.press) dispatch(builtIn.press);
  };
  return (
    <PelnaButton
      testID={testID}
      // Buttons in a row share its width.
      viewStyle={{ flexShrink: 1, ...style.container }}
      buttonStyle={{ width: '100%', ...style.button }}
      iconUri={iconUri}
      iconName={iconName || builtIn.iconName}
      defaultIcon={builtIn.defaultIcon}
      iconStyle={{ display: withIcon ? 'flex' : 'none', ...style.icon }}
      onPress={press}
      {...props}
    >
      <Text style={style.text}>
        {text || (builtIn.text ? I18n.t(ext(builtIn.text)) : 'Button key not valid')}
      </Text>
    </PelnaButton>
  );
}

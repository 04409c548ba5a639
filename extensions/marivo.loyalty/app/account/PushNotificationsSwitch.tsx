/*
 * Shows a labelled switch with an optional description until the push permission is granted, then
 * nothing. usePushPermission reports the permission and also receives setOn, so it can move the
 * switch as well as the handler here.
 */
import { useState } from 'react';
import { requestPushPermissionManually } from '~/extensions/marivo.messaging-center/app/services/requestPushPermission';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import {
  Caption,
  connectStyle,
  Divider,
  FormGroup,
  type Style,
  Switch,
  View,
} from '~/platform/kit';
import { ext } from '../const';
import { usePushPermission } from './usePushPermission';

interface Props {
  /**
   * The default texts apply only when a prop is undefined. An empty description therefore removes
   * the markup beside the switch.
   */
  label?: string;
  /** Markup beside the switch. */
  description?: string;
  shouldRenderDivider?: boolean;
  style: Style;
}

function PushNotificationsSwitchView({
  label = I18n.t(ext('pushNotificationButtonLabel')),
  description = I18n.t(ext('pushNotificationButtonDescription')),
  shouldRenderDivider = true,
  style,
}: Props) {
  const dispatch = useAppDispatch();
  const [isOn, setOn] = useState(false);
  const isGranted = usePushPermission(setOn);
  if (isGranted) return null;

  const change = (next: boolean) => {
    // Only the system can take the permission back.
    if (!next) return;
    // Turned on before the request, so that the callback, even if it runs at once, has the last
    // word and puts the switch back to off.
    setOn(true);
    dispatch(requestPushPermissionManually(() => setOn(false)));
  };
  return (
    <FormGroup style={style.container}>
      <Caption style={style.label}>{label}</Caption>
      <View styleName="horizontal v-center">
        <Switch {...style.switch} value={isOn} onValueChange={change} accessibilityLabel={label} />
        {description ? (
          <View styleName="flexible">
            <PelnaHtml html={description} />
          </View>
        ) : null}
      </View>
      {shouldRenderDivider ? <Divider styleName="line" style={style.divider} /> : null}
    </FormGroup>
  );
}

/** Asks for the push permission while it is missing. */
export const PushNotificationsSwitch = connectStyle(ext('PushNotificationsSwitch'))(
  PushNotificationsSwitchView,
);

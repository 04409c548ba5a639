/*
 * Draws a row with a label and a button that requests the push permission. It keeps no state of
 * its own: usePushPermission decides whether the row is visible, and a press only dispatches the
 * request.
 */
import { requestPushPermissionManually } from '~/extensions/marivo.messaging-center/app/services/requestPushPermission';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { useAppDispatch } from '~/extensions/trellik.state/app/useAppDispatch';
import { Divider, Row, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';
import { usePushPermission } from './usePushPermission';

interface Props {
  /** Without one there is no icon. */
  defaultIcon?: string;
  dividerStyleName?: string;
  style: Style;
}

/**
 * Kept outside the component so that each render passes the same style object.
 */
const NARROW = { width: 'auto' };

/** Asks for the push permission while it is missing. */
export function PushPermissionRow({ defaultIcon, dividerStyleName = 'line', style }: Props) {
  const dispatch = useAppDispatch();
  // Compared with false itself, so undefined hides the row too. A plain negation would show it in
  // that case.
  if (usePushPermission() !== false) return null;
  // The request gets no callback here, because unlike a switch the button has no position to put
  // back.
  return (
    <>
      <Row styleName="small">
        {defaultIcon ? (
          <PelnaIcon
            defaultIcon={defaultIcon}
            height={style.disclosureItemIcon?.height}
            style={style.disclosureItemIconStyle}
          />
        ) : null}
        <View styleName="vertical">
          <Text>{I18n.t(ext('pushNotificationButtonLabel'))}</Text>
        </View>
        <PelnaButton
          styleName="general sm-pelna-button"
          viewStyle={NARROW}
          buttonStyle={style.pushNotification?.button}
          onPress={() => dispatch(requestPushPermissionManually())}
        >
          <Text style={style.pushNotification?.text}>
            {I18n.t(ext('pushNotificationButtonText'))}
          </Text>
        </PelnaButton>
      </Row>
      <Divider styleName={dividerStyleName} />
    </>
  );
}

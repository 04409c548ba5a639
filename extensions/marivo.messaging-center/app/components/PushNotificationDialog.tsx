/*
 * Asks the member about push notifications in the app's own words. It first looks up the current
 * permission and shows a spinner until that is known, because the answer decides which choices are
 * offered. A choice calls its callback and then closes the modal; the dialog itself requests no
 * permission.
 */
import { useEffect, useState } from 'react';
import { PelnaButton } from '~/extensions/marivo.pelnova/app/components/PelnaButton';
import { PelnaHtml } from '~/extensions/marivo.pelnova/app/components/PelnaHtml';
import { PelnaIcon } from '~/extensions/marivo.pelnova/app/components/PelnaIcon';
import { textsOf } from '~/extensions/trellik.i18n/app/textsOf';
import { hasPermission } from '~/platform/device/push';
import {
  connectStyle,
  ScrollView,
  Spinner,
  type Style,
  Text,
  Touchable,
  View,
} from '~/platform/kit';
import { ext } from '../const';

interface Props {
  onActivateClicked(): void;
  /**
   * Offered just when the permission is known to be false.
   */
  onDoNotAskAgainClicked(): void;
  onNotNowClicked(): void;
  /**
   * Optional, so the dialog can also stand where nothing has to be closed.
   */
  closeModal?(): void;
  style: Style;
}

const text = textsOf(ext('pushNotificationDialog'));
/**
 * The order here is the order of the bullets. A key whose text is empty gets no bullet, so
 * translations can do with fewer.
 */
const INFO_KEYS = ['infoUpdate', 'infoSweepstake', 'infoCoupons'];

/** Explains what pushes are good for, before the phone asks for the permission. */
function PushNotificationDialogView({
  onActivateClicked,
  onDoNotAskAgainClicked,
  onNotNowClicked,
  closeModal,
  style,
}: Props) {
  // Undefined means that the lookup is still running, null that it brought no clear answer. The
  // two must stay apart, or a failed lookup would leave the spinner turning.
  const [permission, setPermission] = useState<boolean | null>();
  useEffect(() => {
    // A failed lookup still opens the dialog, but without the hint about the settings and the
    // choice not to be asked again.
    hasPermission().then(setPermission, () => setPermission(null));
  }, []);

  // Returns a press handler and calls nothing while rendering. The callback runs before the modal
  // closes; if it throws, the modal stays open. What it returns isn't awaited.
  const choose = (choice: () => void) => () => {
    choice();
    closeModal?.();
  };
  // Compared strictly, since false and null have to get past this point.
  if (permission === undefined) {
    return (
      <View styleName="flexible center" style={style.container}>
        <Spinner />
      </View>
    );
  }
  return (
    <View styleName="flexible" style={style.container}>
      <ScrollView contentContainerStyle={style.mainContentWrapper}>
        <PelnaIcon
          iconName="notification_dialog_icon"
          height={style.icon.height}
          width={style.icon.width}
          style={{ imageIconStyle: style.icon }}
        />
        <Text role="heading" style={style.title}>
          {text('title')}
        </Text>
        <View styleName="md-gutter-vertical" style={style.bullets}>
          {INFO_KEYS.filter((key) => text(key)).map((key) => (
            <View key={key} styleName="horizontal v-center">
              <PelnaIcon
                iconName="notification_dialog_bullet_icon"
                height={style.bulletIcon.height}
                style={{ imageIconStyle: style.bulletIcon }}
              />
              <View styleName="flexible">
                <PelnaHtml
                  styleName="sm-gutter-vertical"
                  html={text(key)}
                  customTagStyles={{ p: style.listText }}
                />
              </View>
            </View>
          ))}
        </View>
        <PelnaButton styleName="general lg-pelna-button" onPress={choose(onActivateClicked)}>
          {text('buttonText')}
        </PelnaButton>
        {permission === false && (
          <>
            <Text styleName="h-center sm-gutter-top" style={{ fontSize: 14 }}>
              {text('linkToSettingsExplanationText')}
            </Text>
            <Touchable styleName="md-gutter" onPress={choose(onDoNotAskAgainClicked)}>
              <Text style={style.highlightedText}>{text('neverAskAgainText')}</Text>
            </Touchable>
          </>
        )}
      </ScrollView>
      <Touchable
        styleName="lg-gutter"
        onPress={choose(onNotNowClicked)}
        testID="pushNotificationDialog.later"
      >
        <Text style={style.highlightedText}>{text('closeButtonText')}</Text>
      </Touchable>
    </View>
  );
}

/**
 * Connected under the name by which the theme's styles reach the view; sizes such as
 * style.icon.height are read without a fallback, so the style has to define them.
 */
export const PushNotificationDialog = connectStyle(ext('PushNotificationDialog'))(
  PushNotificationDialogView,
);

/*
 * Draws a row of link buttons from a list of entries. A press takes one of two ways: calls and
 * e-mails go to the system after a check that the device can open them, while other links go to
 * the entry's own `openURL`.
 */
import { ext as application } from '~/extensions/trellik.application/app/const';
import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { canOpenURL, openURL as openInSystem } from '~/platform/device/links';
import { Alert, Button, connectStyle, Icon, type Style, Text, View } from '~/platform/kit';
import { ext } from '../const';

export interface LinkButtonProps {
  icon: string;
  url?: string | null;
  title?: string;
  /** Opens what isn't a call or an e-mail. */
  openURL?: (url: string, title?: string) => void;
}

async function openOutside(url: string) {
  // A device that can't make calls or send mail ends in the alert instead of a failed open.
  if (await canOpenURL(url)) return openInSystem(url);
  return Alert.alert(
    I18n.t(application('errorTitle')),
    I18n.t(application('preview.unsupportedActionMessage')),
    [{ text: 'OK' }],
  );
}

const LinkButton = connectStyle(ext('LinkButton'))(
  ({ icon, url, title, openURL, style }: LinkButtonProps & { style: Style }) => {
    // Callers can pass their list whole: an entry whose url is undefined, null or empty draws
    // nothing.
    if (!url) return null;
    // The icon's name decides the way, not the scheme of the url: a `tel:` link under another icon
    // would go to `openURL`.
    const isForSystem = icon === 'call' || icon === 'email';
    return (
      <Button
        styleName="stacked clear tight"
        style={style.button}
        onPress={() => (isForSystem ? openOutside(url) : openURL?.(url, title))}
      >
        <Icon name={icon} />
        <Text>{title}</Text>
      </Button>
    );
  },
);

/** The ways to reach the business. */
export const FooterButtons = connectStyle(ext('FooterButtons'))(
  ({ buttons, style }: { buttons: LinkButtonProps[]; style: Style }) => (
    <View style={style.container}>
      {buttons.map((button) => (
        <LinkButton key={button.icon} {...button} />
      ))}
    </View>
  ),
);

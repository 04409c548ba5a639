import { loginRequired } from '~/extensions/marivo.auth/app/guard/loginRequired';
import { getBundledFile } from '~/platform/device/bundled-files';
import { getApplicationName, getVersion } from '~/platform/device/info';
import { Title, useStyle, View, WebView } from '~/platform/kit';
import { ext } from '../const';
import { createPageScript, type PageColors } from '../services/createPageScript';

const ignoreMessage = () => {};

function Licenses() {
  const colors = useStyle(ext('LicenseScreen')) as PageColors;
  return (
    <WebView
      source={{ uri: getBundledFile('licensesHtml.html') }}
      originWhitelist={['*']}
      injectedJavaScript={createPageScript(colors, getApplicationName(), getVersion())}
      onMessage={ignoreMessage}
      renderError={renderError}
    />
  );
}

/**
 * The licences of all packages in the app. The page is written when the app is built. It is open to
 * everyone: the login screens link to it.
 */
export const LicenseScreen = loginRequired(Licenses, false);

/** Covers the system's own error page. The text is the same in every language. */
const renderError = () => (
  <View styleName="fill-parent solid center content">
    <Title styleName="h-center">
      Es konnte keine Bibliothekinformatioin gefunden werden. Bitte nehmen Sie Kontakt mit uns auf.
    </Title>
  </View>
);

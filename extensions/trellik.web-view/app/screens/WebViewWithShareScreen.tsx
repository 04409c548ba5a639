import { I18n } from '~/extensions/trellik.i18n/app/I18n';
import { ext as navigation } from '~/extensions/trellik.navigation/app/const';
import { ShareButton } from '~/platform/kit';
import { WebViewScreen } from './WebViewScreen';

/** The in-app browser with a button that shares the page. */
export class WebViewWithShareScreen extends WebViewScreen {
  override getNavBarProps() {
    const { title = '' } = this.getSettings();
    return {
      title,
      headerRight: ({ tintColor }: { tintColor?: object }) => (
        <ShareButton
          styleName="clear"
          iconStyle={tintColor}
          title={title}
          url={this.getShareAddress()}
          accessibilityLabel={I18n.t(navigation('headerButton.share'))}
        />
      ),
    };
  }
}

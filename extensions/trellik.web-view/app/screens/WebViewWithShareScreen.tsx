/*
 * Adds a share button to the header of WebViewScreen by overriding getNavBarProps, which the base
 * class calls on mounting and on a new title.
 */
import { ShareButton } from '~/platform/kit';
import { WebViewScreen } from './WebViewScreen';

/** The in-app browser with a button that shares the page. */
export class WebViewWithShareScreen extends WebViewScreen {
  override getNavBarProps() {
    const { title = '' } = this.getSettings();
    return {
      title,
      // The title is fixed when the options are set, while the address is read each time the
      // header draws.
      headerRight: ({ tintColor }: { tintColor?: object }) => (
        <ShareButton
          styleName="clear"
          iconStyle={tintColor}
          title={title}
          url={this.getShareAddress()}
        />
      ),
    };
  }
}

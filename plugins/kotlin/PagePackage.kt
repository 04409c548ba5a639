import android.graphics.Bitmap
import android.webkit.PermissionRequest
import android.webkit.WebChromeClient
import com.facebook.react.ReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.reactnativecommunity.webview.RNCWebChromeClient
import com.reactnativecommunity.webview.RNCWebView
import com.reactnativecommunity.webview.RNCWebViewManager
import com.reactnativecommunity.webview.RNCWebViewManagerImpl
import com.reactnativecommunity.webview.RNCWebViewWrapper

/** Pages in the app, which get neither camera nor microphone. Counts as the last of all packages. */
class PagePackage : ReactPackage {
  override fun createViewManagers(
    reactContext: ReactApplicationContext
  ): List<ViewManager<in Nothing, in Nothing>> = listOf(PageManager())
}

private class PageManager : RNCWebViewManager() {
  private val pages = RNCWebViewManagerImpl(true)

  override fun createViewInstance(context: ThemedReactContext): RNCWebViewWrapper =
    pages.createViewInstance(context, PageView(context))

  // Whoever makes the view also tells of its downloads.
  override fun setDownloadingMessage(view: RNCWebViewWrapper, value: String?) =
    pages.setDownloadingMessage(value)

  override fun setLackPermissionToDownloadMessage(view: RNCWebViewWrapper, value: String?) =
    pages.setLackPermissionToDownloadMessage(value)
}

private class PageView(context: ThemedReactContext) : RNCWebView(context) {
  /** Films in full screen and `onOpenWindow` need more of the client that the package offers. */
  override fun setWebChromeClient(client: WebChromeClient?) =
    super.setWebChromeClient(if (client == null) null else PageClient(this))
}

/** The package's own grants every page what the app may do, unasked. */
private class PageClient(view: RNCWebView) : RNCWebChromeClient(view) {
  override fun onPermissionRequest(request: PermissionRequest) = request.deny()

  /** As in the package: Android's own may crash. */
  override fun getDefaultVideoPoster(): Bitmap =
    Bitmap.createBitmap(50, 50, Bitmap.Config.ARGB_8888)
}

package app.pages

import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WebPagesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebPages")

    // Deletes what web pages inside the app have stored beside their cookies. A phone without a web
    // view throws here, which Expo hands on to the script.
    AsyncFunction("forget") { WebStorage.getInstance().deleteAllData() }.runOnQueue(Queues.MAIN)
  }
}

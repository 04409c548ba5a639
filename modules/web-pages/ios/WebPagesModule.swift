import ExpoModulesCore
import WebKit

public final class WebPagesModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebPages")

    // Deletes all that web pages inside the app have stored, their logins included.
    AsyncFunction("forget") { (promise: Promise) in
      WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      ) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}

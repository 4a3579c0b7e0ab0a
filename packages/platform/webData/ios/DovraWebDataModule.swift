import ExpoModulesCore
import WebKit

public final class DovraWebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DovraWebData")

    AsyncFunction("deleteAll") { (promise: Promise) in
      // Requests of the app itself have theirs elsewhere.
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      let types = WKWebsiteDataStore.allWebsiteDataTypes()
      WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}

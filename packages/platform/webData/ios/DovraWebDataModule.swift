import ExpoModulesCore
import WebKit

public final class DovraWebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DovraWebData")

    AsyncFunction("deleteAll") { (promise: Promise) in
      let types = WKWebsiteDataStore.allWebsiteDataTypes()
      WKWebsiteDataStore.default().removeData(ofTypes: types, modifiedSince: .distantPast) {
        promise.resolve()
      }
    }.runOnQueue(.main)
  }
}

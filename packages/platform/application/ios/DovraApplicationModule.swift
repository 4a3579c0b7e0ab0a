import ExpoModulesCore
import UIKit

public final class DovraApplicationModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DovraApplication")

    Constant("vendorId") { UIDevice.current.identifierForVendor?.uuidString }
  }
}

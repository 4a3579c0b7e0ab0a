import ExpoModulesCore

private let patience: TimeInterval = 30
private let pause: UInt64 = 200_000_000

private final class ICloudException: GenericException<String> {
  override var reason: String { param }
}

/// Searches iCloud for all files of the app. The main thread has to start it, and hears of its end.
private final class ICloudIndex: NSObject {
  /// Absent until the search has ended.
  private(set) var names: [String]?
  private let query = NSMetadataQuery()

  override init() {
    super.init()
    query.searchScopes = [NSMetadataQueryUbiquitousDocumentsScope]
    query.predicate = NSPredicate(format: "%K LIKE '*'", NSMetadataItemFSNameKey)
    let end = Notification.Name.NSMetadataQueryDidFinishGathering
    NotificationCenter.default.addObserver(self, selector: #selector(finish), name: end, object: query)
    query.start()
  }

  @objc private func finish() {
    query.stop()
    names = query.results.compactMap { ($0 as? NSMetadataItem)?.value(forAttribute: NSMetadataItemFSNameKey) as? String }
  }
}

public final class DovraICloudModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DovraICloud")

    AsyncFunction("isAvailable") { () -> Bool in
      FileManager.default.ubiquityIdentityToken != nil
    }

    AsyncFunction("list") { () async throws -> [String] in
      let files = try FileManager.default.contentsOfDirectory(atPath: self.folder().path).map { name in
        // What is still to be downloaded lies there as ".name.icloud".
        name.hasPrefix(".") && name.hasSuffix(".icloud") ? String(name.dropFirst().dropLast(7)) : name
      }
      return try await Array(Set(files).union(self.namesInIndex()))
    }

    AsyncFunction("read") { (name: String) async throws -> String in
      let file = try self.folder().appendingPathComponent(name)
      try FileManager.default.startDownloadingUbiquitousItem(at: file)
      try await self.wait(for: file, .ubiquitousItemDownloadingStatusKey) {
        $0.ubiquitousItemDownloadingStatus == .current
      }
      var text: Result<String, Error> = .failure(ICloudException("The file can't be read"))
      var failure: NSError?
      NSFileCoordinator().coordinate(readingItemAt: file, error: &failure) { url in
        text = Result { try String(contentsOf: url, encoding: .utf8) }
      }
      if let failure { throw failure }
      return try text.get()
    }

    AsyncFunction("write") { (name: String, text: String) async throws in
      let file = try self.folder().appendingPathComponent(name)
      var written: Result<Void, Error> = .failure(ICloudException("The file can't be written"))
      var failure: NSError?
      NSFileCoordinator().coordinate(writingItemAt: file, options: .forReplacing, error: &failure) { url in
        written = Result { try text.write(to: url, atomically: true, encoding: .utf8) }
      }
      if let failure { throw failure }
      try written.get()
      // On the phone alone it would be lost with the phone.
      try await self.wait(for: file, .ubiquitousItemIsUploadedKey) { $0.ubiquitousItemIsUploaded == true }
    }

    AsyncFunction("remove") { (name: String) in
      try FileManager.default.removeItem(at: self.folder().appendingPathComponent(name))
    }
  }

  /// The first container that the app is entitled to. Nothing in Info.plist makes it public, so the Files app hides it.
  private func folder() throws -> URL {
    guard let container = FileManager.default.url(forUbiquityContainerIdentifier: nil) else {
      throw ICloudException("iCloud is not available")
    }
    let folder = container.appendingPathComponent("Documents")
    try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
    return folder
  }

  /// On a new phone the folder stays empty until the index has come, and only a finished search tells that it has.
  @MainActor
  private func namesInIndex() async throws -> [String] {
    let index = ICloudIndex()
    let end = Date().addingTimeInterval(patience)
    while Date() < end {
      if let names = index.names { return names }
      try await Task.sleep(nanoseconds: pause)
    }
    throw ICloudException("iCloud takes too long")
  }

  private func wait(for file: URL, _ key: URLResourceKey, until holds: (URLResourceValues) -> Bool) async throws {
    let end = Date().addingTimeInterval(patience)
    while Date() < end {
      var fresh = file
      fresh.removeAllCachedResourceValues()
      if let values = try? fresh.resourceValues(forKeys: [key]), holds(values) { return }
      try await Task.sleep(nanoseconds: pause)
    }
    throw ICloudException("iCloud takes too long")
  }
}

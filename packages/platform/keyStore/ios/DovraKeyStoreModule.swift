import ExpoModulesCore
import Security

private let algorithm = SecKeyAlgorithm.rsaSignatureMessagePKCS1v15SHA256
private let keySize = 2048

/// The system exports a public key without the header that names its kind, and servers want it. It is the same for every
/// RSA key of 2048 bits.
private let publicKeyHeader = Data([
  0x30, 0x82, 0x01, 0x22, 0x30, 0x0d, 0x06, 0x09, 0x2a, 0x86, 0x48, 0x86,
  0xf7, 0x0d, 0x01, 0x01, 0x01, 0x05, 0x00, 0x03, 0x82, 0x01, 0x0f, 0x00
])

private final class KeyStoreException: GenericException<String> {
  override var reason: String { param }
}

public final class DovraKeyStoreModule: Module {
  public func definition() -> ModuleDefinition {
    Name("DovraKeyStore")

    AsyncFunction("createKey") { (tag: String) -> String in
      // The keychain would keep both, and find either.
      SecItemDelete(self.query(tag) as CFDictionary)
      let key = try self.createKey([
        kSecAttrIsPermanent: true,
        kSecAttrApplicationTag: Data(tag.utf8),
        kSecAttrAccessible: kSecAttrAccessibleAfterFirstUnlockThisDeviceOnly
      ])
      return try self.publicText(key)
    }

    AsyncFunction("sign") { (tag: String, text: String) -> String in
      var query = self.query(tag)
      query[kSecReturnRef] = true
      var item: CFTypeRef?
      let status = SecItemCopyMatching(query as CFDictionary, &item)
      guard status == errSecSuccess, let item, CFGetTypeID(item) == SecKeyGetTypeID() else {
        throw KeyStoreException("The key store has no key to sign with (\(status))")
      }
      return try self.sign(item as! SecKey, text)
    }

    AsyncFunction("deleteKey") { (tag: String) -> Bool in
      let status = SecItemDelete(self.query(tag) as CFDictionary)
      guard status == errSecSuccess || status == errSecItemNotFound else {
        throw KeyStoreException("The key could not be deleted (\(status))")
      }
      return status == errSecSuccess
    }

    AsyncFunction("createSoftwarePair") { () -> [String: String] in
      let key = try self.createKey([kSecAttrIsPermanent: false])
      return [
        "publicKey": try self.publicText(key),
        "privateKey": try self.export(key).base64EncodedString()
      ]
    }

    AsyncFunction("signInSoftware") { (privateKey: String, text: String) -> String in
      guard let data = Data(base64Encoded: privateKey) else {
        throw KeyStoreException("The private key is not readable")
      }
      let attributes: [CFString: Any] = [
        kSecAttrKeyType: kSecAttrKeyTypeRSA,
        kSecAttrKeyClass: kSecAttrKeyClassPrivate,
        kSecAttrKeySizeInBits: keySize
      ]
      let key: SecKey = try self.orThrow { SecKeyCreateWithData(data as CFData, attributes as CFDictionary, $0) }
      return try self.sign(key, text)
    }
  }

  private func query(_ tag: String) -> [CFString: Any] {
    [kSecClass: kSecClassKey, kSecAttrKeyType: kSecAttrKeyTypeRSA, kSecAttrApplicationTag: Data(tag.utf8)]
  }

  private func createKey(_ privateKeyAttributes: [CFString: Any]) throws -> SecKey {
    let attributes: [CFString: Any] = [
      kSecAttrKeyType: kSecAttrKeyTypeRSA,
      kSecAttrKeySizeInBits: keySize,
      kSecPrivateKeyAttrs: privateKeyAttributes
    ]
    return try orThrow { SecKeyCreateRandomKey(attributes as CFDictionary, $0) }
  }

  private func sign(_ key: SecKey, _ text: String) throws -> String {
    let signature: CFData = try orThrow { SecKeyCreateSignature(key, algorithm, Data(text.utf8) as CFData, $0) }
    return (signature as Data).base64EncodedString()
  }

  private func publicText(_ key: SecKey) throws -> String {
    guard let publicKey = SecKeyCopyPublicKey(key) else {
      throw KeyStoreException("The key has no public part")
    }
    return try (publicKeyHeader + export(publicKey)).base64EncodedString()
  }

  private func export(_ key: SecKey) throws -> Data {
    let data: CFData = try orThrow { SecKeyCopyExternalRepresentation(key, $0) }
    return data as Data
  }

  private func orThrow<Result>(_ call: (UnsafeMutablePointer<Unmanaged<CFError>?>) -> Result?) throws -> Result {
    var error: Unmanaged<CFError>?
    guard let result = call(&error) else {
      throw KeyStoreException(error?.takeRetainedValue().localizedDescription ?? "The key store refused")
    }
    return result
  }
}

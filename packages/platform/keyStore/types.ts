/** Keys travel as the base64 text of their standard binary form: SubjectPublicKeyInfo for public ones. */
type KeyPair = { publicKey: string; privateKey: string };

/**
 * Signs for this device: RSA of 2048 bits, PKCS #1 v1.5 over SHA-256, as base64 text. A key of the system's key store
 * never leaves it; a software pair is for devices whose key store refuses, and its owner keeps it.
 */
export interface KeyStore {
  /** Replaces the key of that tag, if there is one, and resolves with the public key. */
  createKey(tag: string): Promise<string>;
  sign(tag: string, text: string): Promise<string>;
  /** Resolves with whether there was a key. */
  deleteKey(tag: string): Promise<boolean>;
  /** Makes a private key that was kept outside of the key store the key of that tag. Absent where none can come in. */
  takeIn?(tag: string, privateKey: string): Promise<void>;
  createSoftwarePair(): Promise<KeyPair>;
  signInSoftware(privateKey: string, text: string): Promise<string>;
}

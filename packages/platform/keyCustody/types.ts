/** Whether this device can sign: at once, or only with the keys from their backup. */
type DeviceState = 'NoOperationRequired' | 'RecoveryRequired' | 'Error';

/**
 * The kit of the service that looks after the keys of web3 wallets. The keys are on the device; the service has a backup
 * that only the customer's passphrase opens: 32 bytes as base64 text. Each operation rejects when it has failed.
 *
 * On phones it is an Expo module by the name of `DovraKeyCustody`, which is not part of this app. Whoever adds it:
 * - puts `android/`, `ios/` and `expo-module.config.json` into this folder, as in `keyStore/` beside it, and the service's
 *   address in there, too. The app finds it by itself.
 * - asks the service for keys of the types "ecdsa" and "eddsa", and for a backup of the type "aes256".
 * - tells failures by `promise.reject(code, message)`. Expo puts words of its own around what is thrown, and customers
 *   would read those.
 * - takes `initSdk` and `loginWeb3` again with each new token, also of somebody else who never saw a log-out: from then on
 *   it signs with their keys, and keeps those of the customer before.
 * - keeps the files of sealed keys out of Android's backup, whose rules are those of the secure store: another phone can't
 *   open them.
 */
export interface KeyCustody {
  initSdk(): Promise<void>;
  /** Makes the keys if the customer has none yet. */
  loginWeb3(vendorToken: string): Promise<{ deviceState: DeviceState }>;
  backupKeyset(passphrase: string): Promise<void>;
  recoverKeyset(passphrase: string): Promise<void>;
  /** Signs what the service knows by this id, which is what moves the money. */
  signTransaction(vendorTransactionId: string): Promise<void>;
}

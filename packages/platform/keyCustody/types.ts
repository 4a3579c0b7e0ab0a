/** Whether this device can sign: at once, or only with the keys from their backup. */
type DeviceState = 'NoOperationRequired' | 'RecoveryRequired' | 'Error';

/**
 * The kit of the service that looks after the keys of web3 wallets. The keys are on the device; the service has a backup
 * that only the customer's passphrase opens: 32 bytes as base64 text. Each operation rejects when it has failed.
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

/** What this device holds to log its customer in again: the PIN, the device's key pair and the biometric shortcut. */
export * from './biometrics';
export { deleteKey, generateKey, getPublicKey, sign } from './deviceKey';
export * from './pin';

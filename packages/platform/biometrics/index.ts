import {
  authenticateAsync,
  cancelAuthenticate,
  hasHardwareAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication';

export type BiometricKind = 'fingerprint' | 'face' | 'iris';
export type BiometricPrompt = {
  promptMessage?: string;
  cancelLabel?: string;
  /** "weak" also takes faces that a phone tells apart less surely. */
  biometricsSecurityLevel?: 'weak' | 'strong';
};

const KINDS = { 1: 'fingerprint', 2: 'face', 3: 'iris' } as const;

/** What this device can recognise its owner by, the preferred way first. */
export const getBiometricKinds = async (): Promise<BiometricKind[]> =>
  (await hasHardwareAsync()) ? (await supportedAuthenticationTypesAsync()).map((type) => KINDS[type]) : [];

/**
 * Resolves with whether the customer was recognised. The phone's own code is no way in: others may know it, and the app
 * has its PIN beside this.
 */
export async function askForBiometrics(prompt: BiometricPrompt): Promise<boolean> {
  const ask = () => authenticateAsync({ ...prompt, disableDeviceFallback: true, fallbackLabel: '' });
  const answer = await ask();
  if (answer.success || answer.error !== 'app_cancel') return answer.success;
  // Android's kit takes a prompt that never appeared, as the app had just left the screen, for an open one.
  await cancelAuthenticate();
  return (await ask()).success;
}

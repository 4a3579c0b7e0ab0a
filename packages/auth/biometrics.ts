import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { askForBiometrics, type BiometricPrompt, getBiometricKinds } from 'packages/platform/biometrics';
import { AppAsyncStorage, customerKey } from 'packages/storage';
import { useEffect, useState } from 'react';
import { getPin, hasCreatePin } from './pin';
import { useAuth } from './useAuth';

export const K_BIOMETRIC_TYPE_FINGERPRINT = 'fingerprint';
export const K_BIOMETRIC_TYPE_FACE_ID = 'face-id';

const IS_ON = customerKey('hasUserRegisteredForBiometrics');
const IS_SEEN = customerKey('hasUserSeenBiometricsPopup');
const PROMPT_QUERY_KEY = ['security_biometric_prompt'];
const TYPES = {
  fingerprint: K_BIOMETRIC_TYPE_FINGERPRINT,
  face: K_BIOMETRIC_TYPE_FACE_ID,
  iris: K_BIOMETRIC_TYPE_FACE_ID,
} as const;

/** Nothing here asks a server, so nothing waits for a connection. */
const local = { networkMode: 'always' } as const;
/** Worked out anew for each screen that asks. */
const uncached = { ...local, gcTime: 0, staleTime: 0 };

export const enableBiometric = () => AppAsyncStorage.set(IS_ON, 'true');
export const disableBiometric = () => AppAsyncStorage.set(IS_ON, 'false');
export const isEnableBiometric = async () => (await AppAsyncStorage.get(IS_ON)) === 'true';

export const getHasUserSeenBiometricsPopup = async () => (await AppAsyncStorage.get(IS_SEEN)) === 'true';
export const setHasUserSeenBiometricsPopup = () => AppAsyncStorage.set(IS_SEEN, 'true');

export async function clearBiometricData(): Promise<void> {
  await Promise.all([IS_ON, IS_SEEN].map(AppAsyncStorage.removeItem));
}

/** The PIN, once the device has recognised its owner. */
export const getPinUsingBiometric = async (prompt: BiometricPrompt = {}) =>
  (await askForBiometrics(prompt)) ? getPin() : undefined;

/** How this device recognises its owner, if it can. */
export function useBiometricType() {
  const { data } = useQuery({
    queryKey: ['security_biometric_support'],
    queryFn: async () => {
      const [kind] = await getBiometricKinds();
      return kind ? TYPES[kind] : null;
    },
    ...local,
  });
  return data ?? undefined;
}

/** Whether this customer can unlock by biometrics; before there is a PIN only when it is left out of the question. */
export function useBiometricSupport(isPinLeftOut = false) {
  const { user } = useAuth();
  const type = useBiometricType();
  return useQuery({
    queryKey: ['biometric_support', user?.email_verified, type, isPinLeftOut],
    queryFn: async () => Boolean(type && user?.email_verified) && (isPinLeftOut || (await hasCreatePin())),
    ...uncached,
  });
}

/** Read once; later changes do not show. */
export function useIsBiometricEnabled(): boolean {
  const [isEnabled, setIsEnabled] = useState(false);
  useEffect(() => void isEnableBiometric().then(setIsEnabled), []);
  return isEnabled;
}

export const useQueryBiometricsPromptSeen = () =>
  useQuery({
    queryKey: PROMPT_QUERY_KEY,
    queryFn: getHasUserSeenBiometricsPopup,
    ...uncached,
  });

/** Whether other prompts need not wait for the offer to unlock by biometrics: it was answered, or can't come here. */
export function useQueryIsBiometricsOfferOver() {
  const { user } = useAuth();
  return useQuery({
    queryKey: [...PROMPT_QUERY_KEY, 'over', user?.email_verified],
    queryFn: async () => {
      const [kinds, hasPin, isOn, isSeen] = await Promise.all([
        getBiometricKinds(),
        hasCreatePin(),
        isEnableBiometric(),
        getHasUserSeenBiometricsPopup(),
      ]);
      return kinds.length === 0 || !user?.email_verified || !hasPin || isOn || isSeen;
    },
    ...uncached,
  });
}

export function useMutateBiometricsPromptSeen() {
  const queryClient = useQueryClient();
  return useMutation({
    ...local,
    mutationFn: setHasUserSeenBiometricsPopup,
    onSuccess: () => queryClient.invalidateQueries({ queryKey: PROMPT_QUERY_KEY }),
  });
}

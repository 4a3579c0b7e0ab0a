import { useMutation } from '@tanstack/react-query';
import { useAuthBoundStore } from 'packages/auth';
import { storeEmailCredential, storePin } from 'packages/auth/credentials';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { errorMonitor } from 'packages/platform/errorMonitor';

/** Keeps the PIN on this device. It fails loudly: a customer who believes in a PIN that is not there is locked out. */
export const useMutateStorePin = () =>
  useMutation({
    networkMode: 'always',
    mutationFn: ({ pin }: { pin: string }) =>
      coverWhile(async () => {
        try {
          await storePin(pin);
          storeEmailCredential(useAuthBoundStore.getState().auth.user?.email ?? '');
        } catch (error) {
          errorMonitor.captureException(error);
          throw error;
        }
      }),
  });

/*
 * Wraps uploadBackup for a button: a press that can't be served is dropped, the last message is
 * cleared, and a failure ends in a snackbar and false instead of a rejection.
 */
import { useRef, useState } from 'react';
import { useAuthW3W } from '../session/useAuthW3W';
import type { CloudService } from './cloudStorage';
import { forgetWhyNotSaved, tellWhyNotSaved, uploadBackup } from './uploadBackup';

/** For buttons that save the key's backup. The customer chooses the account, and reads why it hasn't worked. */
export function useUploadBackup(service?: CloudService) {
  const { user, walletID } = useAuthW3W();
  const [isLoading, setIsLoading] = useState(false);
  // A ref changes at once, while isLoading keeps its value until the next render: a quick second
  // press would slip past it.
  const isBusy = useRef(false);

  return {
    isLoading,
    uploadBackup: async (): Promise<boolean> => {
      if (isBusy.current || !user || !walletID) return false;
      isBusy.current = true;
      setIsLoading(true);
      forgetWhyNotSaved();
      try {
        await uploadBackup({ service, owner: { userId: user.user_id, walletId: walletID } });
        return true;
      } catch (error) {
        tellWhyNotSaved(error);
        return false;
      } finally {
        isBusy.current = false;
        setIsLoading(false);
      }
    },
  };
}

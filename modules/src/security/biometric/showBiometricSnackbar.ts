/*
 * Shows for five seconds how the biometric offer ended; the outcome picks both colour and texts,
 * as 'failed' gives 'danger' and 'biometric.snackbar.failed'.
 */
import { SnackbarService } from 'packages/tessel-ui';

const types = { success: 'success', later: 'dark', failed: 'danger' } as const;

export const showBiometricSnackbar = (kind: keyof typeof types, t: (key: string) => string) =>
  SnackbarService.show({
    type: types[kind],
    description: t(`biometric.snackbar.${kind}`),
    actionText: t(`biometric.snackbar.${kind}.ok`),
    duration: 5000,
  });

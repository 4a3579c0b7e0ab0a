import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { formatRupiah } from 'modules/coins/public';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { refreshMoney } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useCallback, useEffect } from 'react';

/**
 * For whoever has paid, as far as the app can tell: the steps of the deposit are not taken twice. Home is where the
 * customer works, the retail or the Pro area, unless `isRetail` names it.
 */
export function useGoHome({ isRetail = false } = {}) {
  const client = useQueryClient();
  return useCallback(() => {
    refreshMoney(client);
    void endTask();
    void (isRetail ? navigationService.reset('MainScreen') : navigationService.resetToFeatureStack());
  }, [client, isRetail]);
}

/** For money that stands in the history. */
export const tellArrival = (amount: string): void =>
  SnackbarService.show({ type: 'success', description: i18n.t('deposit.arrived.snackbar', { amount }) });

/** Leads home from a page that waits for money, once that is there and the page in view. */
export function useArrivalLeadsHome(hasArrived: boolean | undefined, amount: string, goHome: () => void): void {
  const isInView = useIsFocused();
  useEffect(() => {
    if (!hasArrived || !isInView) return;
    goHome();
    tellArrival(formatRupiah(amount));
  }, [hasArrived, isInView, amount, goHome]);
}

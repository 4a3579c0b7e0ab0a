import { useQueryClient } from '@tanstack/react-query';
import { navigationService } from 'packages/navigation';
import { endTask } from 'packages/navigation/endTask';
import { refreshMoney } from 'packages/network';

/**
 * For whoever has paid, as far as the app can tell: the steps of the deposit are not taken twice. Home is where the
 * customer works, the retail or the Pro area, unless `isRetail` names it.
 */
export function useGoHome({ isRetail = false } = {}) {
  const queryClient = useQueryClient();
  return () => {
    refreshMoney(queryClient);
    void endTask();
    void (isRetail ? navigationService.reset('MainScreen') : navigationService.resetToFeatureStack());
  };
}

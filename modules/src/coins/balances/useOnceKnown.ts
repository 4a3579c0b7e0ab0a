import { useTranslation } from 'packages/i18n';
import { hasNoAnswer, type QueryState } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';

/**
 * For a button that needs a balance. While that is on its way, the button waits; when it can't be had, a press says so and
 * asks for it again.
 */
export function useOnceKnown<Balance>(balance: QueryState<Balance>) {
  const { t } = useTranslation();
  return {
    isLoading: balance.data === undefined && !hasNoAnswer(balance),
    run: (action: (known: Balance) => void) => {
      if (balance.data !== undefined) return action(balance.data);
      void balance.refetch?.();
      void SnackbarService.show({ type: 'danger', description: t('general.error.failed_to_load_balance') });
    },
  };
}

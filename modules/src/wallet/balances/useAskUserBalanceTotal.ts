import { useQueryClient } from '@tanstack/react-query';
import { useKYC } from 'packages/auth/useKYC';
import { coverWhile } from 'packages/components/popup/coverWhile';
import i18n from 'packages/i18n';
import { tellFailure } from 'packages/network';
import { bn, type Decimal } from 'packages/utils/bn';
import { totalOf, useBalancesRequest } from './queries';

/**
 * For a check before a step that can't be taken back: what everything is worth at this moment, in whole rupiah. Without
 * an answer the customer is told, and there is nothing to check by.
 */
export function useAskUserBalanceTotal() {
  const client = useQueryClient();
  const request = useBalancesRequest();
  const { ask } = useKYC();
  return async (): Promise<Decimal | undefined> => {
    const identity = await ask();
    // Nobody else can hold anything.
    if (identity?.status !== 'approved') return identity && bn(0);
    try {
      const { list } = await coverWhile(() => client.fetchQuery({ ...request, staleTime: 0 }));
      return totalOf(list);
    } catch (error) {
      tellFailure(error, i18n.t('general.error.failed_to_load_balance.snackbar'));
      return undefined;
    }
  };
}

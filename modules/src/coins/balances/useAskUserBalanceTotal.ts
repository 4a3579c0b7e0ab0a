import { useQueryClient } from '@tanstack/react-query';
import { isAnythingHeld, useHoldingsRequest } from 'packages/account/holdings';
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
  const balances = useBalancesRequest();
  const holdings = useHoldingsRequest();
  const { ask } = useKYC();
  return async (): Promise<Decimal | undefined> => {
    const identity = await ask();
    if (!identity) return undefined;
    const askAll = async () => {
      // Somebody without an approved identity has no balances, unless they once had that approval.
      if (identity.status !== 'approved' && !isAnythingHeld(await client.fetchQuery({ ...holdings, staleTime: 0 }))) {
        return bn(0);
      }
      return totalOf((await client.fetchQuery({ ...balances, staleTime: 0 })).list);
    };
    try {
      return await coverWhile(askAll);
    } catch (error) {
      tellFailure(error, i18n.t('general.error.failed_to_load_balance.snackbar'));
      return undefined;
    }
  };
}

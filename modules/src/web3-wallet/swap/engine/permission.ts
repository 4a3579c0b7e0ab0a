import { getTransactionDetail, mapStatus, type Prepared, sendWeb3, signedMove } from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { sameCustomer, silently } from 'packages/network';
import { sentMoney } from 'packages/network/money/sentMoney';
import { randomUUID } from 'packages/platform/random';
import { SnackbarService } from 'packages/tessel-ui';
import { fetchWithRetries } from 'packages/utils/fetchWithRetries';
import { type Approval, postApproval } from './api';
import { history, type SwapParams } from './moves';

export type Web3SwapApproval = { symbol: string; approval: Approval };

/** Lets the exchange's swaps take a token. Nothing is spent by it but the fee. */
export const web3SwapApproval = signedMove<Web3SwapApproval>({
  name: 'web3SwapApproval',
  what: ({ symbol }) => i18n.t('money.web3_swap_approval.label', { currency: symbol }),
  prepare: async ({ approval }, ask) => (await ask(postApproval(approval))).data.data,
  list: history,
  // Found late, perhaps by the next start of the app: nobody knows the swap any more that was to follow.
  goOn: async (permission, _, made) => void tellOfLostSwap(permission, made),
});

/** The permission that a swap asks for, if any. */
export function approvalOf(params: SwapParams, wallet_id: string): Web3SwapApproval | undefined {
  const { approvalFee, approvalAmount, inTokenAmount, inTokenToken } = params;
  if (!approvalFee) return undefined;
  const { fee: gas, gasLimit: gas_limit } = approvalFee;
  const approval = { amount: approvalAmount ?? inTokenAmount, gas, gas_limit, token_id: inTokenToken.id, wallet_id };
  return { symbol: inTokenToken.symbol, approval };
}

/** Until its swap begins, the next start of the app is to find a permission. Gives the way to forget it. */
export function rememberPermission(permission: Web3SwapApproval, made: Prepared): () => void {
  const id = randomUUID();
  const { name = '', what } = web3SwapApproval;
  sentMoney.add({ id, name, what: what(permission), input: permission, note: made, at: Date.now() });
  return () => sentMoney.forget(id);
}

/** How often, and how many times, somebody looks whether a permission is through. */
export const usualWatch = { interval: 4000, numberOfCalls: 10 };

/** What has become of a permission, as long as anybody waits for it; `left` once its customer has. */
export async function endOfPermission(id: string, { interval, numberOfCalls } = usualWatch) {
  const customer = sameCustomer();
  const end = await fetchWithRetries({
    retryableFunction: async () => {
      if (!(await customer.isBack())) return 'left';
      const answer = await sendWeb3(() => silently(getTransactionDetail(id)));
      const { isCompleted, isFailed, isCancelled } = mapStatus((answer !== true && answer.data.data.status) || '');
      if (isCompleted) return 'through';
      return isFailed ? 'failed' : isCancelled ? 'canceled' : undefined;
    },
    isValidResponse: (answer) => answer !== undefined,
    maxRetries: numberOfCalls,
    waitSeconds: interval / 1000,
  });
  return (await customer.isBack()) ? end : 'left';
}

/**
 * Tells its customer of the lost swap once the permission is through: a swap begun earlier would ask for a second
 * permission.
 */
export async function tellOfLostSwap(
  permission: Web3SwapApproval,
  made: Prepared,
  customer = sameCustomer(),
): Promise<void> {
  await customer.returns();
  const forget = rememberPermission(permission, made);
  const end = await endOfPermission(made.dovra_transaction_id);
  forget();
  if (end === 'left') return tellOfLostSwap(permission, made, customer);
  SnackbarService.show({
    description: i18n.t('web3.swap.status.not_swapped.message', { token: permission.symbol }),
    duration: 10_000,
    isForAnyPage: true,
    actionText: i18n.t('web3.swap.error.snackbar.button'),
    onActionClick: () => void navigationService.visit({ name: 'W3WSwapBackableScreen' }),
  });
}

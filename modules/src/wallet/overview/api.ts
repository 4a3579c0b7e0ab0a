import { request } from 'packages/network';
import { amount, type Formed, maybe, oneOf, text } from 'packages/network/form';

/** What the customer holds of a currency in one retail wallet, in whole units. */
const wireHolding = {
  type: oneOf('SPOT', 'EARN', 'LOCKED_EARN', 'STAKING'),
  balance: maybe(amount),
  /** Worth in rupiah. */
  balance_idr: maybe(amount),
};
export type WireHolding = Formed<typeof wireHolding>;

const unifiedBalances = {
  wallet_balances: [{ crypto_asset: text, wallet_types: maybe([wireHolding]) }],
  /** Commission that the customer can claim, in rupiah. */
  summary_balances: maybe({ commission_balance_idr: maybe(amount) }),
};
export type UnifiedBalances = Formed<typeof unifiedBalances>;

export const getUnifiedBalances = () =>
  request({
    url: '/v3/wallet/unified-balances',
    showSnackbarOnError: false,
    answer: { data: unifiedBalances },
  });

import { request } from 'packages/network';
import { allOf, amount, type Formed, maybe, soundIfThere, text, word } from 'packages/network/form';

/** What the customer holds of a currency in one retail wallet, in whole units. */
const wireHolding = {
  type: word<'SPOT' | 'EARN' | 'LOCKED_EARN' | 'STAKING'>(),
  balance: soundIfThere(amount),
  /** Worth in rupiah. */
  balance_idr: soundIfThere(amount),
};
export type WireHolding = Formed<typeof wireHolding>;

/** Without one of them the total would be too small. */
const unifiedBalances = {
  wallet_balances: allOf({ crypto_asset: text, wallet_types: maybe(allOf(wireHolding)) }),
  /** Commission that the customer can claim, in rupiah. */
  summary_balances: soundIfThere({ commission_balance_idr: soundIfThere(amount) }),
};
export type UnifiedBalances = Formed<typeof unifiedBalances>;

export const getUnifiedBalances = () =>
  request({
    url: '/v3/wallet/unified-balances',
    showSnackbarOnError: false,
    answer: { data: unifiedBalances },
  });

import { useQueryWallets } from 'modules/coins/public';
import { type LimitOrderSide, useQueryOpenOrderList } from 'modules/trade/public';
import { combineQueries } from 'packages/network';

export type Filter = {
  /** Empty for all coins, and for both sides. */
  currency: string;
  type: LimitOrderSide | '';
};

/** The customer's open orders in coins that the exchange lists. */
export function useQueryWalletOpenOrder(filter: Filter) {
  const orders = useQueryOpenOrderList(filter);
  const listed = combineQueries([orders, useQueryWallets()], (all, wallets) => {
    const codes = new Set(wallets.map(({ currencyGroup }) => currencyGroup));
    return all.filter((order) => codes.has(order.base_currency));
  });
  return { ...orders, ...listed };
}

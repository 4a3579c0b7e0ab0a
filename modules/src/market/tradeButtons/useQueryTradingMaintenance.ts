import { useQueryWallet, useQueryWalletTokenSettings } from 'modules/coins/public';

/** Whether the coin can't be traded right now on one of its networks; as long as nobody knows, it can. */
export function useQueryTradingMaintenance(currencyGroup: string): boolean {
  const coin = useQueryWallet({ currencyGroup });
  const { data: settings = [] } = useQueryWalletTokenSettings();
  const tokens = coin?.wallets.map(({ tokenSymbol }) => tokenSymbol) ?? [];
  return settings.some(({ token, isTradingEnabled }) => !isTradingEnabled && tokens.includes(token));
}

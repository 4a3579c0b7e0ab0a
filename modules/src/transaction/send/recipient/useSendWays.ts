import { type SupportedCurrency, useQueryWalletTokenSettings, type WalletChild } from 'modules/coins/public';
import { combineQueries } from 'packages/network';

/** How a currency can leave the exchange right now. */
export type SendWays = {
  /** Whether sends to usernames are open. */
  isInternalOpen: boolean;
  /** The networks that are offered, whether they are open or in maintenance. */
  networks: WalletChild[];
  /** The symbols of those that are open. */
  openTokens: string[];
};

export function useSendWays({ currencyGroup, wallets }: SupportedCurrency) {
  return combineQueries([useQueryWalletTokenSettings()], (list): SendWays => {
    const settingsOf = (token: string) => list.find((entry) => entry.token === token);
    return {
      isInternalOpen: settingsOf(currencyGroup === 'IDR' ? 'IDRT' : currencyGroup)?.isSendInternalEnabled ?? false,
      networks: wallets.filter(({ tokenSymbol }) => settingsOf(tokenSymbol)?.isSendBlockchainVisible),
      openTokens: wallets
        .map(({ tokenSymbol }) => tokenSymbol)
        .filter((token) => settingsOf(token)?.isSendBlockchainEnabled),
    };
  });
}

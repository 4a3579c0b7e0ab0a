import { useQueryExperiment } from 'packages/experiments';
import { combineQueries, type QueryState } from 'packages/network';

const useIsOn = (name: string) => useQueryExperiment(name).data?.value === 'on';

/** Undefined until the experiment has answered: no list may flash up with, or without, what it switches. */
const useAnsweredSwitch = (name: string): QueryState<boolean> =>
  combineQueries([useQueryExperiment(name)], (variant) => variant?.value === 'on');

export const useIsWeb3ScreenerEnabled = () => useAnsweredSwitch('web3-market-screener-feature');
export const useIsWeb3SwapEnabled = () => useAnsweredSwitch('web3-swap-feature');
export const useIsSolanaEnabled = () => useAnsweredSwitch('web3-solana-enabled');
export const useIsSolanaSwapEnabled = () => useAnsweredSwitch('web3-solana-swap-enabled');

/** Pictures that move can be switched off. */
export const useIsGifDisabled = () => useIsOn('web3-gif-disabled');

const DEBOUNCE_MS = 300;

/** Pages whose search can be told to wait longer, or less long, for the next letter. */
export type W3WSearchDebounceScreen =
  | 'W3WBrowserScreen'
  | 'W3WManageTokenScreen'
  | 'W3WNFTSearchScreen'
  | 'W3WReceiveScreen'
  | 'W3WScreenerSearchScreen'
  | 'W3WSelectRecipientScreen'
  | 'W3WSendScreen'
  | 'W3WSwapTokenSearchScreen'
  | 'W3WTokenSearchScreen';

export function useSearchDebounceDuration(screen: W3WSearchDebounceScreen): number {
  const { data } = useQueryExperiment('web3-search-debounce-duration');
  const settings = data?.payload as Partial<Record<string, { duration?: number }>> | undefined;
  return settings?.[screen]?.duration ?? DEBOUNCE_MS;
}

import {
  K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SWAP_TX,
  trackTransaction,
  useW3WStore,
  W3WFunnelSource,
} from 'modules/web3-wallet/core/public';
import i18n from 'packages/i18n';
import { app } from 'packages/network/call/app';
import { SnackbarService } from 'packages/tessel-ui';
import { inProgressText, type SwapParams } from './moves';

/** Says that a swap is on its way; what comes of it stands in the history. */
export function tellSwapInProgress({ inTokenToken, outTokenToken, isOutbid }: SwapParams): void {
  SnackbarService.show({
    description: inProgressText({ inSymbol: inTokenToken.symbol, outSymbol: outTokenToken.symbol, isOutbid }),
    actionText: i18n.t('web3.swap.status.swap_in_progress.cta'),
    duration: isOutbid ? 10_000 : 4000,
  });
}

/** A permission has left a mark for its token: from here on that names the swap, or is gone with it. */
export function markSwap({ inTokenToken: { id } }: SwapParams, transactionId?: string): void {
  const { getTxSwapInProgress, setTxSwapInProgress } = useW3WStore.getState().Swap;
  if (getTxSwapInProgress(id)) setTxSwapInProgress({ tokenId: id, transactionId });
}

/** Whether somebody came from the market of tokens. */
export const isMarketScreenerFunnelSource = (source?: string): boolean =>
  source === W3WFunnelSource.MarketScreenerTrending || source === W3WFunnelSource.MarketScreenerSearch;

/** Tells the analytics of a swap that has been signed. */
export function trackSwap(params: SwapParams, transactionId: string, more: { funnelSource?: string } = {}): void {
  const { blockchain, inTokenToken, outTokenToken, inTokenAmount, outTokenAmount } = params;
  trackTransaction('Swap', {
    amountFrom: inTokenAmount,
    amountTo: outTokenAmount,
    network: blockchain.id,
    tokenFromId: inTokenToken.id,
    tokenFromName: inTokenToken.name,
    tokenToId: outTokenToken.id,
    tokenToName: outTokenToken.name,
    transactionId,
    ...more,
  });
  if (!isMarketScreenerFunnelSource(more.funnelSource)) return;
  app().tracking.logEvent(K_TRACKING_DOVRA_WEB3_MARKET_SCREENER_SWAP_TX, { ...more, transactionId });
}

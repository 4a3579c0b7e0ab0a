/*
 * Keeps the state of the quick swap sheet and carries out the purchase. The entry is read as an
 * amount, which together with the coin, the token and the slippage makes the request that
 * useSwapQuote answers. Confirming takes the held quotes, checks the network fee against them, and
 * only then agrees and swaps.
 */
import { fromShown, toEntry } from 'modules/shared/amount/entryForm';
import {
  K_TRACKING_DOVRA_WEB3_QUICK_SWAP_TX,
  type W3WFunnelSource,
  type W3WScreenerToken,
  type W3WToken,
  w3wFormatCryptoAmount,
} from 'modules/web3-wallet/core/public';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { useTranslation } from 'packages/i18n';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { bn } from 'packages/utils/bn';
import { readTypedAmount } from 'packages/utils/readAmount';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useState } from 'react';
import { agreeTo } from '../engine/agreement';
import { isSwapTokenBalanceInsufficientForGas } from '../engine/fees';
import { getMaxAmount } from '../engine/maxAmount';
import { trackSwap } from '../engine/progress';
import { useSwap } from '../engine/useSwap';
import { type HeldQuotes, useSwapQuote } from '../engine/useSwapQuote';
import { useGetSwapNativeToken } from '../engine/useSwapToken';
import { useQuickSwapAmountTemplate } from './shortcuts';
import { useLastSlippageQuickSwap } from './useLastSlippageQuickSwap';

export type BoughtToken = W3WScreenerToken | W3WToken;

type Options = { token: BoughtToken; funnelSource?: W3WFunnelSource; close: () => void };

/** Buys a token with the coin of its chain: what is chosen, what it gives, and the press that does it. */
export function useQuickSwap({ token, funnelSource, close }: Options) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { blockchain } = token;
  const isOpen = useIsOpen();
  const coinQuery = useGetSwapNativeToken(blockchain);
  // A null answer becomes undefined, so the code below has one way to say that there is no coin.
  const coin = coinQuery.data ?? undefined;
  const shortcuts = useQuickSwapAmountTemplate(blockchain);
  const [slippage, chooseSlippage] = useLastSlippageQuickSwap(blockchain);
  const [isFindingMax, setIsFindingMax] = useState(false);
  // Other shortcuts may arrive while the sheet is open: they never replace what somebody has chosen.
  const [chosen, choose] = useState<string>();
  // Until something is chosen the second shortcut stands in the field, by default 0,01 on an EVM
  // chain. A field that somebody has emptied stays empty, as ?? replaces only a missing value.
  const entry = chosen ?? toEntry(fromShown(shortcuts[1]));
  const amount = readTypedAmount(entry);

  const pair = coin && {
    blockchain,
    inToken: coin,
    outToken: token,
    slippage: String(slippage),
    isManualSlippage: true,
  };
  // No coin or an amount of zero means no request, and so nothing to confirm.
  const asked = pair && amount.gt(0) ? { ...pair, amount: amount.toFixed() } : undefined;
  const quote = useSwapQuote(asked);
  const { swap, isBusy } = useSwap({ onMoved: close });

  const chooseMax = async () => {
    // The maximum can't be worked out without a known balance, and a second press during the
    // search is ignored.
    if (!pair || coin.balance === undefined || isFindingMax) return;
    setIsFindingMax(true);
    const most = await getMaxAmount({ ...pair, balance: coin.balance });
    // The sheet may have been closed during the wait; its state is then left alone.
    if (!isOpen.current) return;
    choose(toEntry(most));
    setIsFindingMax(false);
  };

  // isAboveBalance leaves the fee out, so an amount just within the balance gets as far as this
  // check. The fee is paid in the same coin.
  const canPayFee = ({ fee }: HeldQuotes) => {
    const isTooLittle = isSwapTokenBalanceInsufficientForGas({
      chainType: blockchain.chain_type,
      nativeTokenBalance: coin?.balance ?? '0',
      tokenAmount: amount,
      tokenDetail: coin,
      totalGasFee: fee.totalGasFee,
      type: 'token',
    });
    if (!isTooLittle) return true;
    const description = t('web3.swap.insufficient_fee_network.snackbar', {
      amount: w3wFormatCryptoAmount(fee.totalGasFee.toFixed()),
      token: coin?.symbol,
    });
    SnackbarService.show({ description });
    return false;
  };

  const confirm = async () => {
    const held = quote.take();
    if (!held || !asked || !canPayFee(held)) return;
    // The swap and its tracking share these params, so what is followed is what was agreed to.
    const params = agreeTo(asked, held.quotes);
    const outcome = await coverWhile(() => swap(params));
    if (outcome.is !== 'done') return;
    const transactionId = outcome.data.dovra_transaction_id;
    trackSwap(params, transactionId, { funnelSource });
    logEvent(K_TRACKING_DOVRA_WEB3_QUICK_SWAP_TX, { funnelSource, transactionId });
  };

  // An unknown balance doesn't count as exceeded, which is why canConfirm asks separately that it
  // be known.
  const isAboveBalance = coin?.balance !== undefined && amount.gt(coin.balance);
  const isAnythingReceived = bn(quote.held?.quotes.swap.out_token?.balance ?? 0).gt(0);
  // With a coin, retry repeats a failed quote; without one, it looks for the coin again unless
  // that search is running.
  return {
    coin,
    isCoinLoading: coinQuery.isFetching && !coin,
    shortcuts,
    entry,
    amount,
    choose,
    chooseMax,
    isFindingMax,
    isAboveBalance,
    slippage,
    chooseSlippage,
    quote,
    /** Asks again for what has failed. */
    retry: coin ? (quote.isError ? quote.refetch : undefined) : coinQuery.isFetching ? undefined : coinQuery.refetch,
    confirm,
    canConfirm: isAnythingReceived && coin?.balance !== undefined && !isAboveBalance && !isFindingMax && !isBusy,
  };
}

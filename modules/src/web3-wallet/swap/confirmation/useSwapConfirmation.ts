import type { K_BLOCKCHAIN_FEE_OPTIONS } from 'modules/web3-wallet/core/public';
import type { RouteParams } from 'packages/navigation/routes';
import { hasNoAnswer, type QueryState } from 'packages/network';
import type { Decimal } from 'packages/utils/bn';
import { useState } from 'react';
import { agreeTo } from '../engine/agreement';
import { getCombinedTotalSwapGasFee, isSwapTokenBalanceInsufficientForGas, type SwapFeeTotal } from '../engine/fees';
import { type HeldQuotes, useSwapQuote } from '../engine/useSwapQuote';
import { useGetSwapNativeToken } from '../engine/useSwapToken';
import { useSlippage } from '../slippage/useSlippage';

export type Speed = (typeof K_BLOCKCHAIN_FEE_OPTIONS)[number];

/** What the network takes at a speed, the permission included; on Solana there is only one. */
const feeOf = ({ quotes, fee }: HeldQuotes, level: Speed): SwapFeeTotal =>
  quotes.type === 'solana'
    ? fee
    : getCombinedTotalSwapGasFee({
        level,
        firstFees: quotes.swap.suggested_fees,
        secondFees: quotes.approval?.suggested_fees,
      });

/** A swap as it stands before the customer says yes, with all that can still be changed. */
export function useSwapConfirmation(params: RouteParams['W3WSwapConfirmationScreen']) {
  const { blockchain, inTokenToken: inToken, inTokenAmount: amount, outTokenToken: outToken } = params;
  const { chain_type: chainType } = blockchain;
  const { isManualSlippage: isManual = true } = params;
  const slippage = useSlippage(chainType, { slippage: params.slippage, isManualSlippage: isManual });
  const [approvalAmount, setApprovalAmount] = useState<string>();
  const [chosen, setLevel] = useState<Speed>('medium');
  const asked = {
    blockchain,
    inToken,
    outToken,
    amount,
    approvalAmount,
    slippage: slippage.slippage,
    isManualSlippage: slippage.isManualSlippage,
  };
  const quote = useSwapQuote(asked);
  const coin = useGetSwapNativeToken(blockchain);
  const { shown } = quote;
  const held = coin.data?.balance;
  const balance: QueryState<string> = {
    data: held,
    // An answer that doesn't tell it is none.
    isError: hasNoAnswer(coin) || (coin.data !== undefined && held === undefined),
    refetch: coin.refetch,
  };

  const canPay = (totalGasFee: Decimal) =>
    held !== undefined &&
    !isSwapTokenBalanceInsufficientForGas({
      chainType,
      nativeTokenBalance: held,
      tokenAmount: amount,
      tokenDetail: inToken,
      totalGasFee,
      type: 'token',
    });
  // The customer's own choice as long as it can be paid, or else what can be.
  const settle = (quotes: HeldQuotes) =>
    ([chosen, 'medium'] as const).find((speed) => canPay(feeOf(quotes, speed).totalGasFee)) ?? 'low';
  const level = shown && held !== undefined ? settle(shown) : chosen;
  const fee = shown && feeOf(shown, level);
  const isReady = shown && !quote.isError && fee && canPay(fee.totalGasFee);

  return {
    asked,
    slippage,
    quote,
    /** What the customer has of the coin that pays the fee. */
    balance,
    level,
    setLevel,
    feeAt: (speed: Speed) => shown && feeOf(shown, speed),
    fee,
    canPay,
    setApprovalAmount,
    /** All that the customer says yes to, and when it was so; nothing as long as it can't be swapped. */
    ready: isReady
      ? { params: { ...agreeTo(asked, shown.quotes, level), totalFee: fee.totalGasFee.toFixed() }, at: quote.at }
      : undefined,
  };
}

export type SwapConfirmation = ReturnType<typeof useSwapConfirmation>;

import type { FeeLevel, GasFees } from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';
import { gasChoiceOf, type SwapGasChoice, type SwapParams, slippageOf } from './moves';
import { getSwapFee, quoteSwap, type SwapQuoteRequest, type SwapQuotes } from './quotes';

/** All that a customer says yes to: what they have asked for, and what they were promised for it. */
export function agreeTo(asked: SwapQuoteRequest, quotes: SwapQuotes, level: FeeLevel = 'medium'): SwapParams {
  const { blockchain, inToken, outToken, amount, approvalAmount, slippage, isManualSlippage } = asked;
  const common = {
    blockchain,
    inTokenToken: inToken,
    outTokenToken: outToken,
    inTokenAmount: amount,
    outTokenAmount: quotes.swap.out_token?.balance ?? '0',
    slippage,
    isManualSlippage,
  };
  if (quotes.type === 'solana') {
    const { base_64_transaction, raw_quote_id, optimized_slippage } = quotes.swap;
    return {
      ...common,
      base64Transaction: base_64_transaction,
      rawQuoteId: raw_quote_id,
      optimizedSlippage: optimized_slippage,
    };
  }
  return {
    ...common,
    level,
    swapFee: gasChoiceOf(quotes.swap.suggested_fees, level),
    approvalFee: quotes.approval && gasChoiceOf(quotes.approval.suggested_fees, level),
    approvalAmount,
  };
}

/** By how much the highest cost may rise before the customer is asked again: a limit is an estimate. */
const UNHEARD_RISE = 1.25;

/** The most that the network can take. */
const costOf = (...steps: (SwapGasChoice | undefined)[]) =>
  bn.sum(0, ...steps.map((step) => (step ? priceOf(step).times(step.gasLimit) : 0)));

/** What the customer has agreed to pay for a unit of gas, for as many units as it takes by now. */
const atAgreedPrice = (agreed?: SwapGasChoice, renewed?: SwapGasChoice): SwapGasChoice | undefined =>
  agreed && renewed && { fee: agreed.fee, gasLimit: renewed.gasLimit };

const priceOf = ({ fee }: SwapGasChoice) => bn(fee.max_fee_per_gas || fee.price || 0);

/** Whether the fee is below the lowest price of the moment: such a transaction could wait for ever. */
const isBelow = (swapFee: SwapGasChoice | undefined, fees: GasFees): boolean =>
  swapFee !== undefined && priceOf(swapFee).lt(priceOf(gasChoiceOf(fees, 'low')));

/**
 * The same swap at the price of this moment, and at the gas prices that were agreed to. How much gas it takes can only be told
 * once its permission is through, so that is new. Nothing if the swap gives less than was agreed to, less the slippage, if the
 * network wants clearly more for it, or if it has come to need a permission that nobody has spoken of.
 */
export async function renewAgreement(agreed: SwapParams, wallet?: string): Promise<SwapParams | undefined> {
  const { blockchain, inTokenToken: inToken, outTokenToken: outToken, inTokenAmount: amount, slippage } = agreed;
  const { approvalAmount, isManualSlippage, level, swapFee, totalFee } = agreed;
  const asked = { blockchain, inToken, outToken, amount, approvalAmount, slippage, isManualSlippage };
  const least = bn(agreed.outTokenAmount)
    .times(bn(100).minus(slippageOf(agreed)))
    .div(100);

  const ask = async (request: SwapQuoteRequest) => {
    const quotes = await quoteSwap(request, wallet);
    if (!quotes) return undefined;
    const renewed = agreeTo(request, quotes, level);
    const offered = bn(renewed.outTokenAmount);
    if (!offered.gt(0) || offered.lt(least) || (renewed.approvalFee && !agreed.approvalFee)) return undefined;
    // Where the price has fallen already, only the rest of what was agreed to is left.
    const rest = bn(100).minus(least.div(offered).times(100)).dp(2, bn.ROUND_DOWN);
    return { quotes, renewed, rest };
  };

  let offer = await ask(asked);
  if (offer?.quotes.type === 'evm') {
    const { quotes, renewed, rest } = offer;
    const isOutbid = isBelow(swapFee, quotes.swap.suggested_fees);
    // Whoever has chosen the slowest speed is ready to wait.
    if (isOutbid && level !== 'low') return undefined;
    const fees = {
      swapFee: atAgreedPrice(swapFee, renewed.swapFee),
      approvalFee: atAgreedPrice(agreed.approvalFee, renewed.approvalFee),
    };
    const most = costOf(swapFee, agreed.approvalFee).times(UNHEARD_RISE);
    if (costOf(fees.swapFee, fees.approvalFee).gt(most)) return undefined;
    return { ...renewed, ...fees, isOutbid, slippage: bn.min(slippage, rest).toFixed() };
  }
  // On Solana the transaction itself says how much less it may give.
  if (offer?.rest.lt(slippageOf(offer.renewed))) {
    offer = offer.rest.gt(0)
      ? await ask({ ...asked, slippage: offer.rest.toFixed(), isManualSlippage: true })
      : undefined;
  }
  if (!offer || offer.rest.lt(slippageOf(offer.renewed))) return undefined;
  if (totalFee !== undefined && (await getSwapFee(offer.quotes, wallet)).totalGasFee.gt(totalFee)) return undefined;
  return offer.renewed;
}

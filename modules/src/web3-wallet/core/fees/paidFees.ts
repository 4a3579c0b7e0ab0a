import { amount, type Formed, maybe, number, text } from 'packages/network/form';
import { bn, type Decimal } from 'packages/utils/bn';
import { coinText, rupiahText } from '../amounts/figures';
import { ChainType } from '../constants';
import { highestPrice } from './fees';

// Fees of transactions that are on their way, or over. Amounts are in whole coins of the chain, prices in rupiah for one.

const prices = { price: maybe(amount), max_fee_per_gas: maybe(amount) };

/** The fees of a transaction that is to be canceled. */
export const cancellationGas = {
  network_type: maybe(text),
  limit: maybe(number),
  ...prices,
  price_per_unit: maybe(amount),
  usages: maybe({ total: maybe(amount) }),
  native_token_symbol: maybe(text),
};

export const evmGas = {
  /** The kind of fee. */
  string: maybe(text),
  /** Once it is paid. */
  total_fee: maybe(amount),
  enriched_token: maybe({ symbol: maybe(text), price: maybe(amount) }),
  limit: maybe({ submitted: maybe(number) }),
  price: maybe(prices),
};

export const solanaFee = { amount: maybe(amount), price: maybe(amount), native_token_symbol: maybe(text) };

/** What isn't known of a fee is undefined: no fee is 0. */
function priced(gasActualPrice: Decimal | string | undefined, rate: string | undefined) {
  if (gasActualPrice === undefined) return undefined;
  const paid = bn(gasActualPrice);
  return { gasActualPrice: paid, gasActualFiatPrice: rate === undefined ? undefined : paid.times(rate) };
}

/** The most that it can come to. */
function atMost(limit: number | undefined, price: string | undefined) {
  return limit === undefined || price === undefined ? undefined : bn(price).times(limit);
}

export const getGasActual = (gas: Formed<typeof cancellationGas>, isSettled = true) =>
  priced(isSettled ? gas.usages?.total : atMost(gas.limit, highestPrice(gas.network_type, gas)), gas.price_per_unit);

export const getGasActualV2 = (gas: Formed<typeof evmGas>, isSettled = true) =>
  priced(
    isSettled ? gas.total_fee : atMost(gas.limit?.submitted, highestPrice(gas.string, gas.price)),
    gas.enriched_token?.price,
  );

type Recorded = {
  chain_type: string;
  chain_evm?: { gas?: Formed<typeof evmGas> };
  chain_sol?: { fee?: Formed<typeof solanaFee> };
};

function feeOf({ chain_type, chain_evm, chain_sol }: Recorded, isSettled: boolean) {
  if (chain_type === ChainType.evm) {
    const gas = chain_evm?.gas ?? {};
    return { symbol: gas.enriched_token?.symbol, fee: getGasActualV2(gas, isSettled) };
  }
  const { amount: paid, price, native_token_symbol: symbol } = chain_sol?.fee ?? {};
  return { symbol, fee: priced(paid, price) };
}

/** What pages say of a fee. */
export const feeTexts = (symbol: string | undefined, fee: ReturnType<typeof priced>) => ({
  gasFeeText: fee ? coinText(symbol, fee.gasActualPrice) : '-',
  gasFeeFiatText: fee?.gasActualFiatPrice ? rupiahText(fee.gasActualFiatPrice) : '-',
});

/** What a transaction has cost; one that can still be canceled isn't paid yet, and shows the most that it can cost. */
export function getGasFeeDetail(transaction: Recorded, isCancellable = false) {
  const { symbol, fee } = feeOf(transaction, !isCancellable);
  return feeTexts(symbol, fee);
}

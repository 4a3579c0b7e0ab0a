import { fromEntry, toEntry } from 'modules/shared/amount/entryForm';
import {
  type FeeChoice,
  type FeeLevel,
  type GasFees,
  getTotalGasFee,
  highestPrice,
  K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_LEGACY,
} from 'modules/web3-wallet/core/public';
import { bn, type Decimal } from 'packages/utils/bn';

/** Prices stand in the fields in GWEI, which are so many decimals below the chain's coin. */
export const GWEI_PLACES = 9;

const toGwei = (price = '0'): string => toEntry(bn(price).shiftedBy(GWEI_PLACES).toFixed());
const fromGwei = (entry: string): string => bn(fromEntry(entry)).shiftedBy(-GWEI_PLACES).toFixed();

/** What stands in the fields, in entry form. */
export type TypedFee = Record<'limit' | 'price' | 'max_fee_per_gas' | 'max_priority_fee_per_gas', string>;

/** What the customer has chosen: a speed, whose prices go with the market, or figures of their own, which stay. */
export type Chosen = { level: Exclude<FeeLevel, 'advanced'> } | { level: 'advanced'; typed: TypedFee };

/** As the fee helpers take it. */
export function asChoice(chosen: Chosen, transactionFees: GasFees): FeeChoice & { transactionFees: GasFees } {
  if (chosen.level !== 'advanced') return { level: chosen.level, transactionFees };
  const { limit, ...prices } = chosen.typed;
  const customizedFee = {
    price: fromGwei(prices.price),
    max_fee_per_gas: fromGwei(prices.max_fee_per_gas),
    max_priority_fee_per_gas: fromGwei(prices.max_priority_fee_per_gas),
  };
  return { level: 'advanced', transactionFees, customizedFee, customizedLimit: Number(fromEntry(limit)) };
}

/** What the fields show of a choice. */
export function typedOf(chosen: Chosen, fees: GasFees): TypedFee {
  if (chosen.level === 'advanced') return chosen.typed;
  const { price, max_fee_per_gas, max_priority_fee_per_gas } = fees[chosen.level] ?? {};
  return {
    limit: toEntry(String(fees.gas_limit)),
    price: toGwei(price),
    max_fee_per_gas: toGwei(max_fee_per_gas),
    max_priority_fee_per_gas: toGwei(max_priority_fee_per_gas),
  };
}

/** Whether it can be sent like this. A chain looks only at the prices that it has; a tip may be nothing. */
export function isComplete({ level, transactionFees, customizedFee, customizedLimit }: ReturnType<typeof asChoice>) {
  const { fee_type, gas_limit } = transactionFees;
  const prices = level === 'advanced' ? customizedFee : transactionFees[level];
  const limit = level === 'advanced' ? customizedLimit : gas_limit;
  const isPlain = fee_type === K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_LEGACY;
  const hasTip = isPlain || bn(prices?.max_priority_fee_per_gas ?? '').gte(0);
  return bn(highestPrice(fee_type, prices) ?? '').gt(0) && bn(limit ?? 0).gt(0) && hasTip;
}

export type CanPay = (fee: Decimal) => boolean;

export const canChoose = (level: Exclude<FeeLevel, 'advanced'>, transactionFees: GasFees, canPay: CanPay) =>
  isComplete({ level, transactionFees }) && canPay(getTotalGasFee({ level, transactionFees }).totalGasFee);

/** The customer's own choice as long as it can be paid; chosen for them are the usual speed, or the cheapest one. */
export function settleChoice(chosen: Chosen | undefined, fees: GasFees, canPay: CanPay): Chosen {
  if (chosen && (chosen.level === 'advanced' || canChoose(chosen.level, fees, canPay))) return chosen;
  return { level: canChoose('medium', fees, canPay) ? 'medium' : 'low' };
}

import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { Bike } from 'packages/icons/Bike';
import { Car } from 'packages/icons/Car';
import { Rocket } from 'packages/icons/Rocket';
import { amount, type Formed, maybe, number, text } from 'packages/network/form';
import { bn, type Decimal } from 'packages/utils/bn';

export const K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_LOW = 'low';
export const K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_MEDIUM = 'medium';
export const K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_HIGH = 'high';
/** What the customer has typed. */
export const K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_ADVANCED = 'advanced';

/** Estimates in the order in which they are offered. */
export const K_BLOCKCHAIN_FEE_OPTIONS = [
  K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_LOW,
  K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_MEDIUM,
  K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_HIGH,
] as const;
type Estimate = (typeof K_BLOCKCHAIN_FEE_OPTIONS)[number];
export type FeeLevel = Estimate | typeof K_W3W_TRANSACTION_TRANSFER_GAS_FEE_LEVEL_ADVANCED;

/** Chains with one price for gas, and chains with a highest price and a tip. */
export const K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_LEGACY = 'legacy';
export const K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_DYNAMIC = 'dynamic';

/** For one unit of gas, in whole coins of the chain: never in wei or GWEI. */
const prices = { price: maybe(amount), max_fee_per_gas: maybe(amount), max_priority_fee_per_gas: maybe(amount) };
type GasPrices = Formed<typeof prices>;

/** What a transaction would cost. */
export const gasFees = {
  fee_type: text,
  gas_limit: number,
  /** Rupiah for one coin of the chain. */
  fiat_price: maybe(amount),
  low: maybe(prices),
  medium: maybe(prices),
  high: maybe(prices),
  native_token: maybe({ symbol: maybe(text), decimal: maybe(number) }),
};
export type GasFees = Formed<typeof gasFees>;

export type FeeChoice = {
  level: FeeLevel;
  transactionFees?: GasFees;
  customizedFee?: GasPrices;
  customizedLimit?: number;
};

const isDynamic = (type?: string) => type === K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_DYNAMIC;
const isLegacy = (type?: string) => type === K_W3W_TRANSACTION_TRANSFER_GAS_FEE_NETWORK_TYPE_LEGACY;

/** The most that a unit of gas can cost; undefined for fees of a kind that came later. */
export const highestPrice = (type: string | undefined, { price, max_fee_per_gas }: GasPrices = {}) =>
  isLegacy(type) ? price : isDynamic(type) ? max_fee_per_gas : undefined;

/** What the chosen fee comes to at most, in the chain's coin and in rupiah. */
export function getTotalGasFee({ level, transactionFees, customizedFee, customizedLimit }: FeeChoice) {
  const isTyped = level === 'advanced';
  const units = isTyped ? customizedLimit : transactionFees?.gas_limit;
  const own = isTyped ? customizedFee : transactionFees?.[level];
  const totalGasFee = bn(highestPrice(transactionFees?.fee_type, own) ?? 0).times(units ?? 0);
  const { fiat_price = Number.NaN } = transactionFees ?? { fiat_price: 0 };
  return { totalGasFee, fiatPrice: totalGasFee.times(fiat_price) };
}

/** The fee as a transfer carries it, in the very texts in which it was estimated or typed. */
export function getGasFeePayload({
  level,
  transactionFees,
  customizedFee,
  customizedLimit,
}: FeeChoice & { transactionFees: GasFees }) {
  const { fee_type, gas_limit, medium } = transactionFees;
  const isTyped = level === 'advanced';
  const own = (isTyped ? (customizedFee ?? medium) : transactionFees[level]) ?? {};
  const common = { fee_type, level, limit: isTyped ? customizedLimit : gas_limit };
  if (isLegacy(fee_type)) return { ...common, price: own.price };
  const { max_fee_per_gas, max_priority_fee_per_gas } = own;
  return isDynamic(fee_type) ? { ...common, max_fee_per_gas, max_priority_fee_per_gas } : undefined;
}

/** For transactions whose speed nobody chooses. No number where the exchange doesn't tell the price. */
export function getFixedGasPrice(fees: GasFees, gasLimit = fees.gas_limit) {
  const { fee_type, medium, native_token, fiat_price = Number.NaN } = fees;
  const places = Math.min(K_MAX_DP_WALLET, native_token?.decimal ?? K_MAX_DP_WALLET);
  const gasFeePrice = bn(highestPrice(fee_type, medium) ?? Number.NaN)
    .times(gasLimit)
    .dp(places);
  return { gasFeePrice, gasFeeFiatPrice: gasFeePrice.times(fiat_price) };
}

type Payment = {
  type: 'token' | 'nft';
  isSendAll?: boolean;
  nativeTokenBalance: Decimal | string;
  tokenAmount?: Decimal | string;
  tokenDetail?: { is_native_token: boolean };
  totalGasFee: Decimal;
};

/** Fees are paid in the chain's own coin, out of what a payment leaves of it. */
export function isNativeTokenBalanceInsufficientForGas(payment: Payment): boolean {
  const { type, isSendAll, nativeTokenBalance, tokenAmount = '0', tokenDetail, totalGasFee } = payment;
  const isSpent = type === 'token' && !isSendAll && tokenDetail?.is_native_token;
  return bn(nativeTokenBalance)
    .minus(isSpent ? tokenAmount : 0)
    .lt(totalGasFee);
}

export const getTransferGasFeeName = (level: FeeLevel): string =>
  ({
    low: 'web3.send_speed.slow.label',
    medium: 'web3.send_speed.medium.label',
    high: 'web3.send_speed.fast.label',
    advanced: '',
  })[level];

export const IconTransferGasFeeByLevel: Partial<Record<FeeLevel, typeof Bike>> = {
  low: Bike,
  medium: Car,
  high: Rocket,
};

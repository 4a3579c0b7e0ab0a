import {
  ChainType,
  type FeeChoice,
  type GasFees,
  getTotalGasFee,
  isNativeTokenBalanceInsufficientForGas,
} from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';

/** In the chain's own coin and in rupiah; nothing is rounded. */
export type SwapFeeTotal = ReturnType<typeof getTotalGasFee>;

/** As for a transfer, but estimates may name a plain price on chains that have a highest one. */
export function getTotalSwapGasFee(choice: FeeChoice): SwapFeeTotal {
  const { level, transactionFees } = choice;
  if (level === 'advanced' || !transactionFees) return getTotalGasFee(choice);
  const own = transactionFees[level];
  const prices = { ...own, max_fee_per_gas: own?.max_fee_per_gas || own?.price };
  return getTotalGasFee({ ...choice, transactionFees: { ...transactionFees, [level]: prices } });
}

type Both = { level: FeeChoice['level']; firstFees?: GasFees; secondFees?: GasFees };

/** What a swap costs, together with the permission that it may need first. */
export function getCombinedTotalSwapGasFee({ level, firstFees, secondFees }: Both): SwapFeeTotal {
  const [first, second] = [firstFees, secondFees].map((fees) => getTotalSwapGasFee({ level, transactionFees: fees }));
  return {
    totalGasFee: first!.totalGasFee.plus(second!.totalGasFee),
    fiatPrice: first!.fiatPrice.plus(second!.fiatPrice),
  };
}

type Payment = Parameters<typeof isNativeTokenBalanceInsufficientForGas>[0];

/** On Solana a swap is prepared with its fee: there only has to be a balance, and no more may be spent than that. */
export function isSwapTokenBalanceInsufficientForGas({ chainType, ...payment }: Payment & { chainType: string }) {
  if (chainType !== ChainType.solana) return isNativeTokenBalanceInsufficientForGas(payment);
  return (
    bn(payment.nativeTokenBalance).isZero() ||
    isNativeTokenBalanceInsufficientForGas({ ...payment, totalGasFee: bn(0) })
  );
}

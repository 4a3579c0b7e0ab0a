import { ChainType } from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';
import { getSwapFee, quoteSwap, type SwapQuoteRequest } from './quotes';

/** Fees may rise until the swap is signed. */
const FEES_KEPT = 3;

type Wanted = Omit<SwapQuoteRequest, 'amount' | 'approvalAmount'> & { balance: string };

/** As much of a token as can be swapped: the coin of an EVM chain has to pay the fee as well. */
export async function getMaxAmount({ balance, ...wanted }: Wanted): Promise<string> {
  const { blockchain, inToken } = wanted;
  if (bn(balance).isZero()) return '0';
  if (blockchain.chain_type === ChainType.solana || !inToken.is_native_token) return balance;
  try {
    const quotes = await quoteSwap({ ...wanted, amount: balance });
    if (!quotes) return '0';
    const { totalGasFee } = await getSwapFee(quotes);
    return bn.max(0, bn(balance).minus(totalGasFee.times(FEES_KEPT))).toFixed();
  } catch {
    // The fee is checked once more before anything is signed.
    return balance;
  }
}

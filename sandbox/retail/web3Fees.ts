import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { toText, toUnits } from '../rules/amounts.ts';
import type { Prices } from '../rules/web3/chains.ts';
import { plain } from '../rules/web3/facts.ts';
import { type Blockchain, coinOf, type EvmBlockchain } from '../rules/web3/tokens.ts';

export const SOLANA_FEE = 5000n;
/** Prices are in whole coins, which have as many decimals on every EVM chain. */
export const COIN = 18;
export const priceText = (price: bigint) => toText(price, COIN);
const GWEI = 10n ** 9n;

/** By how much the highest price may be above the present one, in per cent, and the tip in hundredths of a GWEI. */
const speeds = { low: [110n, 5n], medium: [135n, 20n], high: [180n, 100n] } as const;

export const refuse = (code: string, en: string, id: string) => new Refusal(400, code, { en, id });
export const tooLittle = () =>
  refuse(
    'err_web3_balance',
    "Your balance doesn't cover the amount and the fee.",
    'Saldo kamu tidak cukup untuk jumlah dan biayanya.',
  );

/** As the app sends a chosen fee. */
export type Gas = Partial<
  Record<'fee_type' | 'limit' | 'price' | 'max_fee_per_gas' | 'max_priority_fee_per_gas', string | number>
>;

/** What transactions cost, as the exchange estimates it and as customers choose it. */
export function web3Fees({ web3 }: Exchange) {
  const { chains } = web3;

  function pricesOf(chain: EvmBlockchain, gas: Gas = {}): { limit: bigint; prices: Prices; most: bigint } {
    const limit = BigInt(gas.limit ?? 0);
    const price = (text: unknown) => toUnits(text ?? 0, COIN);
    const isPlain = chains.evm[chain].leastFee === undefined;
    const prices: Prices = isPlain
      ? { gasPrice: price(gas.price) }
      : { maxFeePerGas: price(gas.max_fee_per_gas), maxPriorityFeePerGas: price(gas.max_priority_fee_per_gas) };
    const highest = 'gasPrice' in prices ? prices.gasPrice : prices.maxFeePerGas;
    const isTipTooHigh = 'maxFeePerGas' in prices && prices.maxPriorityFeePerGas > prices.maxFeePerGas;
    if (limit <= 0n || highest <= 0n || isTipTooHigh || gas.fee_type !== (isPlain ? 'legacy' : 'dynamic')) {
      throw refuse('err_invalid_fee', 'Check the network fee.', 'Cek lagi biaya jaringannya.');
    }
    return { limit, prices, most: limit * highest };
  }

  const coinPrice = (chain: Blockchain) => plain(web3.price(coinOf(chain)) ?? 0, 2);

  async function levels(chain: EvmBlockchain) {
    const evm = chains.evm[chain];
    const least = evm.leastFee;
    const price = least === undefined ? await evm.plainPrice() : 0n;
    const of = ([share, tip]: (typeof speeds)[keyof typeof speeds]) =>
      least === undefined
        ? { price: priceText((price * (share - 10n)) / 100n) }
        : {
            max_fee_per_gas: priceText((least * share + tip * GWEI) / 100n),
            max_priority_fee_per_gas: priceText((tip * GWEI) / 100n),
          };
    const { low, medium, high } = speeds;
    return { fee_type: least === undefined ? 'legacy' : 'dynamic', low: of(low), medium: of(medium), high: of(high) };
  }

  return { coinPrice, levels, pricesOf };
}

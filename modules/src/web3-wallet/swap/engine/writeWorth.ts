import { formatRupiah } from 'modules/coins/public';
import { bn } from 'packages/utils/bn';

/** In whole rupiah, which read the same wherever a swap is shown; nothing where nobody knows the price. */
export const writeWorth = (amount: string, price: string | undefined): string | undefined =>
  price ? formatRupiah(bn(price).times(amount).dp(0, bn.ROUND_CEIL)) : undefined;

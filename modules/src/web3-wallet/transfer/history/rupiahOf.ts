import { roundUpRupiahAmount } from 'modules/web3-wallet/core/public';
import { bn } from 'packages/utils/bn';

/** What was moved is worth a rupiah at least; strangers also move nothing, and that is worth nothing. */
export function rupiahOf(amount: string, price: string): string {
  const worth = bn(price).times(amount);
  return `Rp ${(worth.isZero() ? worth : roundUpRupiahAmount(worth)).toFormat()}`;
}

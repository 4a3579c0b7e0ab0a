import { formatRupiah } from 'modules/coins/public';
import i18n from 'packages/i18n';
import { bn } from 'packages/utils/bn';

type Limits = {
  minimum?: number;
  maximum?: number;
  /** Amounts between its multiples aren't taken. */
  step?: number;
};

/** Why so many rupiah can't be paid in, for the customer to read. Of a limit that isn't known the exchange itself tells. */
export function limitProblem(
  amount: string,
  { minimum = 0, maximum = Number.POSITIVE_INFINITY, step = 1 }: Limits,
): string | undefined {
  const { t } = i18n;
  const rupiah = bn(amount);
  if (rupiah.lt(minimum || 1)) return t('deposit.input.minimum', { min_amount: formatRupiah(minimum || 1) });
  if (rupiah.gt(maximum)) return t('deposit.input.maximum', { max_amount: formatRupiah(maximum) });
  if (!rupiah.mod(step).isZero()) {
    return t('deposit.error.multiple.label', { deposit_multiple: formatRupiah(step) });
  }
  return undefined;
}

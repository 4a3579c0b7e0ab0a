import { formatRupiah } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { bn } from 'packages/utils/bn';
import { K_EWALLET_TYPE_JENIUS_PAY } from '../../channels/channels';
import { useQueryTopupEWallets } from '../../channels/queries';

/**
 * Why so many rupiah can't be paid in through an e-wallet, for the customer to read. As long as its limits aren't known,
 * the exchange itself has to say no.
 */
export function useLimitProblem(type: string, amount: string): string | undefined {
  const { t } = useTranslation();
  const { data: eWallets } = useQueryTopupEWallets();
  const own = eWallets?.find(({ channel }) => channel === type);
  const minimum = own?.minimum_amount ?? (type === K_EWALLET_TYPE_JENIUS_PAY ? 10_000 : 0);
  const maximum = own?.maximum_amount ?? Number.POSITIVE_INFINITY;
  if (bn(amount).lt(minimum)) return t('deposit.input.minimum', { min_amount: formatRupiah(minimum) });
  if (bn(amount).gt(maximum)) return t('deposit.input.maximum', { max_amount: formatRupiah(maximum) });
  return undefined;
}

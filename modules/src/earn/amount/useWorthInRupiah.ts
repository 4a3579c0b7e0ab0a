import { formatRupiah, useQueryMarketTickers } from 'modules/coins/public';
import { useTranslation } from 'packages/i18n';
import { bn, type Decimal } from 'packages/utils/bn';

/** Writes what an amount of a coin is worth, in whole rupiah; says so while the price is on its way. */
export function useWorthInRupiah(currencyGroup: string) {
  const { t } = useTranslation();
  const { data: [ticker] = [] } = useQueryMarketTickers({ currencyGroup, enableRefetch: false });
  return (amount: string | number | Decimal) =>
    ticker ? formatRupiah(bn(amount).times(ticker.latestPrice)) : t('loading.general');
}

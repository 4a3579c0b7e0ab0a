import { useTranslation } from 'packages/i18n';
import { useQueryUserBalanceTotal } from '../balances/queries';
import { TotalValue, type TotalValueProps } from './TotalValue';

/** What everything is worth that the customer has in the retail wallet. */
export function TotalAssetValueHeader(props: Omit<TotalValueProps, 'of' | 'title'>) {
  const { t } = useTranslation();
  const total = useQueryUserBalanceTotal({ enableRefetch: true });
  return <TotalValue {...props} of={total} title={t('retail.wallet.total_asset_value.label')} />;
}

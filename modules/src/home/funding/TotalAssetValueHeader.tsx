import { TotalValue, type TotalValueProps, useQueryUserBalanceTotal } from 'modules/wallet/public';
import { useTranslation } from 'packages/i18n';

/** What everything is worth that the customer has in the retail wallet. */
export function TotalAssetValueHeader(props: Omit<TotalValueProps, 'of' | 'title'>) {
  const { t } = useTranslation();
  const total = useQueryUserBalanceTotal({ enableRefetch: true });
  return <TotalValue {...props} of={total} title={t('retail.wallet.total_asset_value.label')} />;
}

import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';

/** Takes the place of the futures markets, which this version does not have yet. */
export function FuturesMarketTab() {
  const { t } = useTranslation();
  return <EmptyState title={t('not_yet.area.title')} text={t('market.futures.not_yet.desc')} />;
}

import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';

/** The wallet's NFTs, on the home's second tab. */
export function W3WNFTHomeList() {
  const { t } = useTranslation();
  return <EmptyState title={t('not_yet.page.title')} text={t('not_yet.page.desc')} />;
}

import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';

/** In place of a tab that this version does not have yet. */
export function TabToCome() {
  const { t } = useTranslation();
  return <EmptyState title={t('not_yet.area.title')} text={t('not_yet.page.desc')} />;
}

/*
 * Frames a list of deposit methods with the header, the announcements and pull to refresh. If
 * deposits are off altogether, a maintenance notice takes the place of the whole page.
 */
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_DEPOSIT_SCREEN } from 'modules/announcements/public';
import { MaintenanceView } from 'modules/shared/maintenance/MaintenanceView';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import type { ReactNode } from 'react';
import { useDepositHeader } from '../useDepositHeader';
import { useDepositMaintenance } from './useDepositMaintenance';

/**
 * `above` scrolls with the list and comes before the announcements; `footer` lies outside the
 * scroll view and stays in place.
 */
type Props = { above?: ReactNode; children: ReactNode; footer?: ReactNode };

/** A list of ways to deposit, as long as deposits are open. */
export function MethodsPage({ above, children, footer }: Props) {
  const { t } = useTranslation();
  useDepositHeader();
  const { isRefresh, refetchAll } = useGroupQuery();
  const { isAllOff } = useDepositMaintenance();
  // Has to come after the hooks, whose order must not change between renders. The children aren't
  // mounted in this case, so queries inside them don't start from here.
  if (isAllOff) {
    return <MaintenanceView title={t('maintenance.deposit.title')} description={t('maintenance.deposit.label')} />;
  }
  return (
    <ScreenContainer safeAreaTop={false}>
      <StyledScrollView
        flex={1}
        contentContainerStyle={{ paddingBottom: 24 }}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
      >
        {above}
        <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_DEPOSIT_SCREEN} />
        {children}
      </StyledScrollView>
      {footer}
    </ScreenContainer>
  );
}

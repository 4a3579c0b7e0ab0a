/*
 * Lists the wallet's pages in the settings, below the check of the cloud backup. Each row is
 * wrapped the same way: a guard for the email around it, and an identity check between the press
 * and the page. The row for swap approvals depends on a query, the others are there from the
 * start.
 */
import { useKYCGuardCallback } from 'modules/identity/public';
import { MenuRow, SectionTitle, VerifyEmailGuard } from 'modules/user/setting/public';
import { useIsWeb3SwapEnabled } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { AllFeature } from 'packages/icons/AllFeature';
import { Icon, type IconProps } from 'packages/icons/Icon';
import { Token } from 'packages/icons/Token';
import { navigationService } from 'packages/navigation';
import { Box } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import { CloudBackupChecker } from '../backup/CloudBackupChecker';

/**
 * The line stands after the spread, so props can set size or colour but not replace the drawing.
 */
const CloudBackupIcon = (props: IconProps) => (
  <Icon {...props} line="M7.5 18.5a4.5 4.5 0 0 1-.4-9 6 6 0 0 1 11.6 1.3 4 4 0 0 1-.7 7.7h-1M12 20v-7.5M9 15l3-3 3 3" />
);

type RowProps = {
  Icon: ComponentType<IconProps>;
  label: string;
  /**
   * A closed list: a row for another page won't compile until its name is added.
   */
  page: 'W3WManageTokenScreen' | 'W3WManageApprovalScreen' | 'W3WCloudBackupScreen';
  testID: string;
};

/** A page for verified customers; everybody else reads what is missing. */
function Row({ page, ...row }: RowProps) {
  // A press doesn't navigate by itself. It hands the navigation over as a callback, and the
  // identity check decides whether to run it.
  const { validateKYC } = useKYCGuardCallback();
  return (
    <VerifyEmailGuard>
      <MenuRow {...row} onPress={() => validateKYC({ callback: () => void navigationService.navigate(page) })} />
    </VerifyEmailGuard>
  );
}

/** What belongs to the customer's own wallet. */
export function Web3SettingsMenu() {
  const { t } = useTranslation();
  // Undefined until the query has an answer, so the row for approvals stays hidden at first and
  // appears once swaps are known to be enabled.
  const { data: isSwapEnabled } = useIsWeb3SwapEnabled();
  return (
    <>
      <Box pt="xxxs">
        <CloudBackupChecker />
      </Box>
      <SectionTitle>{t('web3.account.settings.title')}</SectionTitle>
      <Row
        Icon={AllFeature}
        label={t('web3.account.settings.manage_tokens.label')}
        page="W3WManageTokenScreen"
        testID="btn-manage-tokens"
      />
      {isSwapEnabled && (
        <Row
          Icon={Token}
          label={t('account.section.label.swap.spending')}
          page="W3WManageApprovalScreen"
          testID="btn-token-allowance-menu"
        />
      )}
      <Row
        Icon={CloudBackupIcon}
        label={t('web3.onboard.title3')}
        page="W3WCloudBackupScreen"
        testID="btn-cloud-backup-menu"
      />
    </>
  );
}

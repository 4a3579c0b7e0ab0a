/*
 * Draws an icon button that opens the commission history, with the press wrapped in the KYC guard.
 * An icon has no text for a screen reader to speak, so the translated label supplies it.
 */
import { useKYCGuardCallback } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { TransactionHistory } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { IconButton } from 'packages/tessel-ui';

/** The way to what invitations have earned day by day. */
export function ReferralMainRightHeader() {
  const { t } = useTranslation();
  const { withKYCGuard } = useKYCGuardCallback();
  return (
    <IconButton
      variant="icon-24"
      onPress={withKYCGuard(() => void navigationService.navigate('ReferralCommissionHistoryScreen'))}
      accessibilityLabel={t('referral.main.history.label')}
      testID="btn-referral-home-history"
    >
      <TransactionHistory />
    </IconButton>
  );
}

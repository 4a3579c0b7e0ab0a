/*
 * Shows the commission balance and a button that leads to claiming it. One query feeds both the
 * figure and the button, and the amount travels on to the claim page as a route parameter. The
 * press handler is wrapped in the KYC guard.
 */
import { useKYCGuardCallback } from 'modules/identity/public';
import { Figure } from 'modules/shared/states/Figure';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text } from 'packages/tessel-ui';
import { readDecimalText } from 'packages/utils/readAmount';
import { generateRupiahAmountText, useQueryReferralV2Balance } from '../commission';

/** What friends have earned the customer since the last claim, and the way to have it. */
export function ClaimCard() {
  const { t } = useTranslation();
  const { withKYCGuard } = useKYCGuardCallback();
  const balance = useQueryReferralV2Balance();
  const { data: amount } = balance;
  // The button works only for an amount that can be read and is above zero: '1500' enables it, '0'
  // does not. The check inside the handler also narrows the type, so that the claim page is never
  // opened without an amount.
  return (
    <Box bg="canvasSecondary" borderRadius="m" p="m" gap="xs">
      <Text color="inkSecondary">{t('referral.main.balance.label')}</Text>
      <Figure of={balance} variant="h1" testID="lbl-referral-home-balance">
        {generateRupiahAmountText}
      </Figure>
      <Button
        mt="s"
        disabled={!readDecimalText(amount)?.gt(0)}
        onPress={withKYCGuard(
          () => amount && void navigationService.navigate('ReferralCommissionClaimScreen', { amount }),
        )}
        testID="btn-referral-home-claim"
      >
        {t('referral.main.claim.cta')}
      </Button>
    </Box>
  );
}

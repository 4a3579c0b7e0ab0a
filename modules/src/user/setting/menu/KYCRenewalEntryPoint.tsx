/*
 * Shows a strip with an illustration, a short text and an update button while the renewal hook
 * reports a need, and nothing otherwise. Both the decision and the way to the renewal come from
 * that hook, so this component holds no rule of its own.
 */
import { KTPIllustration, useEKYCRenewal } from 'modules/identity/public';
import { useTranslation } from 'packages/i18n';
import { Box, Button, Text } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_ACCOUNT_PAGE_CLICK_UPDATE_KYC_RENEWAL } from 'packages/tracking/events';

/** Reminds customers whose identity data have grown old. */
export function KYCRenewalEntryPoint() {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { needRenewal, navigateToEKYCRenewal } = useEKYCRenewal();
  // Stands below the hooks, since React needs them called in the same order on every render.
  if (!needRenewal) return null;
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" bg="canvasStain" borderRadius="s" py="xs" pl="m" pr="xxxs">
      <KTPIllustration />
      <Box flex={1}>
        <Text variant="label12">{t('kyc.renewal.account.label')}</Text>
      </Box>
      <Button
        variant="underlined-button"
        height={32}
        onPress={() => {
          // Logged first, so the press is counted before the customer leaves the page.
          logEvent(K_TRACKING_DOVRA_PAGE_ACCOUNT_PAGE_CLICK_UPDATE_KYC_RENEWAL);
          navigateToEKYCRenewal();
        }}
        testID="btn-kyc-renewal-update"
      >
        {t('kyc.renewal.account.label.cta')}
      </Button>
    </Box>
  );
}

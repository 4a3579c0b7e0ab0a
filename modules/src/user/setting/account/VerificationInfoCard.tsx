/*
 * Chooses what to show from the KYC state in the context. While `data` is `undefined`, Section
 * takes over with a placeholder or an error. After that `status` decides: a confirmation when
 * approved, a notice when pending, and otherwise the list of features with a button that starts
 * the verification through the guard's `validateKYC`.
 */
import { useKYCGuardCallback } from 'modules/identity/public';
import { useKYC } from 'packages/auth';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { CheckCircleFilled } from 'packages/icons';
import { Box, Button, Text, useTheme } from 'packages/tessel-ui';

/**
 * Translation keys, translated at each render so that they follow the language. They also serve as
 * React keys, so each may stand here once.
 */
const features = [
  'settings.verification_center.label.buy_sell',
  'settings.verification_center.label.deposit_withdraw',
  'settings.verification_center.label.send_receive',
];

const Loading = () => (
  <Placeholder>
    <PlaceholderLine height={52} noMargin style={{ borderRadius: 8 }} />
  </Placeholder>
);

/** How the identity verification stands, or what it would unlock. */
export function VerificationInfoCard() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const kyc = useKYC();
  // Called through an arrow function below, so the press event does not reach it as an argument.
  const { validateKYC } = useKYCGuardCallback();

  // Until the state is known, nobody who is verified may read that they have to verify.
  if (kyc.data === undefined) {
    // Section gets the whole state, not just the data, to tell waiting from failure: with
    // `isError` set, the card's test expects "Try again" here.
    return (
      <Box m="m">
        <Section of={kyc} loading={<Loading />} />
      </Box>
    );
  }
  // From here `data` is a record or `null`. A customer who has not begun has `null` and an empty
  // status, which matches neither comparison and so lands in the last branch, as does 'rejected'.
  const { status } = kyc;
  return (
    <Box
      m="m"
      p="m"
      bg="canvasElevation"
      borderRadius="s"
      borderWidth={1}
      borderColor="outline"
      shadowVariant="shadowXs"
    >
      {status === 'approved' ? (
        <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xxs">
          <CheckCircleFilled width={16} height={16} aria-hidden />
          <Text variant="label14" fontFamily="Inter-SemiBold" color="alertSuccess">
            {t('settings.profile_card.verified')}
          </Text>
        </Box>
      ) : status === 'pending' ? (
        <Text variant="label14" fontFamily="Inter-SemiBold" color="productPrimary" textAlign="center">
          {t('settings.profile_card.under_verification')}
        </Text>
      ) : (
        <>
          <Text variant="label16" fontFamily="Inter-SemiBold" accessibilityRole="header">
            {t('settings.verification_center.label.unlock_features')}
          </Text>
          <Box gap="xs" my="m">
            {features.map((feature) => (
              <Box key={feature} flexDirection="row" alignItems="center" gap="xs">
                <Box>
                  <CheckCircleFilled width={16} height={16} color={colors.inkTertiary} aria-hidden />
                </Box>
                <Text variant="label14" flexShrink={1}>
                  {t(feature)}
                </Text>
              </Box>
            ))}
          </Box>
          <Button onPress={() => validateKYC()} testID="btn-verify">
            {t('settings.verification_center.button.verify')}
          </Button>
        </>
      )}
    </Box>
  );
}

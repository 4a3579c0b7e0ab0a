/*
 * Tells the customer that the card must be photographed again, shows a photo guide and leads on to
 * the identity screen. navigateToEKYCRenewal opens it when the rule's scopes include 'ktp' and the
 * known identity type is not a passport. The scopes are read here from the customer's record, not
 * from route params, and the button hands them on as renewalScopes, just as the direct way to
 * EKYCIdentityScreen does.
 */
import { useNavigation } from '@react-navigation/native';
import { ScreenContainer } from 'packages/components';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button, Text, useNavigationHeader } from 'packages/tessel-ui';
import { CardGuide } from '../ekyc/photos/PhotoExample';
import { leaveVerificationButton } from '../leaving/leaveVerification';
import { useRenewalRule } from './renewalRule';

/** The first step of a renewal for which the identity card has to be photographed anew. */
export default function EKYCKTPReuploadIntroScreen() {
  const { t } = useTranslation();
  // Without a renewal rule in the record scopes is an empty array, so the next screen gets [] and
  // not undefined.
  const { scopes } = useRenewalRule();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('kyc.renewal.header'),
    headerRight: leaveVerificationButton,
  });
  return (
    <ScreenContainer safeAreaTop={false} testID="ekyc_ktp_reupload_intro_screen">
      <StyledScrollView contentContainerStyle={{ padding: 16 }}>
        <Text variant="h1" accessibilityRole="header" maxFontSizeMultiplier={1.5}>
          {t('kyc.renewal.retake_ktp.title')}
        </Text>
        <Text variant="label14" color="inkSecondary" mt="xs" mb="xl">
          {t('kyc.renewal.retake_ktp.desc')}
        </Text>
        <CardGuide />
      </StyledScrollView>
      <Box px="m" py="xs">
        <Button
          onPress={() => void navigationService.navigate('EKYCIdentityScreen', { renewalScopes: scopes })}
          testID="btn-retake-ktp"
        >
          {t('kyc.ktp.popup_retake.cta.retake')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

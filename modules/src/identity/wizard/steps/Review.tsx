/*
 * Shows the customer a summary before the record is sent: the phone number of the account, the
 * paper with its number, and a line for the photos. Nothing can be edited here, so pressing the
 * button submits an empty object and adds nothing to the collected values. While
 * isKYCSubmitLoading is true, StepPage shows the button as loading and disables it, which blocks a
 * second press.
 */
import { internationally } from 'modules/shared/phone/phoneNumber';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Box, Checkbox, CheckboxState, Text } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_VIEW_KYC_SUMMARY } from 'packages/tracking/events';
import { paperName, type StepProps } from '../types';
import { StepPage } from './StepPage';

/** What is about to be sent. */
export function Review({ values, onSubmit, isKYCSubmitLoading }: StepProps) {
  const { t } = useTranslation();
  const { user } = useAuth();
  // The phone number comes from the signed-in user, not from the wizard's values. A row without a
  // description, such as the photos, shows its title alone. Titles serve as React keys, so they
  // must differ from each other.
  const rows = [
    { title: t('kyc.verification.review_phone'), description: internationally(user?.phone_number) },
    { title: paperName(values), description: values.identityNumber, testID: 'txt-id-number' },
    { title: t('kyc.verification.review_photo') },
  ];
  return (
    <StepPage
      title={t('kyc.verification.title.review')}
      event={K_TRACKING_DOVRA_PAGE_VIEW_KYC_SUMMARY}
      button={t('kyc.verification.button.verify')}
      onPress={() => onSubmit({})}
      isBusy={isKYCSubmitLoading}
    >
      {rows.map(({ title, description, testID }) => (
        <Box
          key={title}
          flexDirection="row"
          alignItems="center"
          gap="s"
          minHeight={64}
          px="m"
          py="s"
          mb="s"
          borderWidth={0.5}
          borderRadius="s"
          borderColor="productPrimary"
        >
          <Box flex={1}>
            <Text variant="label14" fontFamily="Inter-SemiBold">
              {title}
            </Text>
            {description ? (
              <Text variant="label14" color="inkTertiary" testID={testID}>
                {description}
              </Text>
            ) : null}
          </Box>
          <Box pointerEvents="none" aria-hidden>
            <Checkbox size={20} state={CheckboxState.CHECKED} />
          </Box>
        </Box>
      ))}
    </StepPage>
  );
}

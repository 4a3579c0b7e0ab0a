/*
 * Shows the signed-in customer's phone number with a notice below it; nothing can be entered here.
 */
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';

/** OVO asks whoever has the customer's own phone number. */
export function EWalletTopupOVOForm() {
  const { t } = useTranslation();
  const { user } = useAuth();
  // Without a number the whole section is left out, as the text below would otherwise read
  // `+undefined`.
  if (!user?.phone_number) return null;
  return (
    <Box py="m" borderBottomWidth={1} borderColor="outline">
      <Text variant="label12" color="inkTertiary">
        {t('deposit.section_title.ovo_number')}
      </Text>
      <Text variant="label14" fontFamily="Inter-SemiBold">{`+${user.phone_number}`}</Text>
      <Text variant="label12" color="inkSecondary" mt="xxs">
        {t('ovo_deposit.warning.number_cant_change')}
      </Text>
    </Box>
  );
}

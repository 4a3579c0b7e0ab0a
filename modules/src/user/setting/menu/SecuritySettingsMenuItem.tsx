/*
 * Draws the menu row that opens the security page and, below its label, a bar and a text for the
 * level reached. The level comes from a query, and the highest level depends on whether MFA is
 * enabled. Bar and text are worked out from the same two numbers, so they agree.
 */
import { useQueryAccountSecurityLevel } from 'modules/security/public';
import { SECURITY_LEVEL_2_GAUTH, SECURITY_LEVEL_MAX_MFA } from 'packages/auth/user';
import { ProgressBar } from 'packages/components/ProgressBar';
import { useTranslation } from 'packages/i18n';
import { Shield } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { useIsMFAEnabled } from 'packages/network';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { MenuRow } from './MenuRow';

/** The way to the security page, with how much of the protection is on. */
export function SecuritySettingsMenuItem() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // At 0 neither bar nor text is drawn, and the row looks like its plain neighbours.
  const progress = useQueryAccountSecurityLevel();
  // The divisor of the bar and the total in the text. With a progress of 2 and an amount of 4 the
  // bar gets 0.5 and the text names both numbers; at 4 of 4 the text changes to the complete one.
  const amount = useIsMFAEnabled() ? SECURITY_LEVEL_MAX_MFA : SECURITY_LEVEL_2_GAUTH;
  return (
    <MenuRow
      Icon={Shield}
      label={t('account.section.label.security')}
      testID="btn-account-security"
      textTestID="txt-account-security"
      onPress={() => void navigationService.push('AccountSecurityScreen')}
    >
      {progress === 0 ? null : (
        <Box mr="m" mt="xs" gap="xxs">
          <Box aria-hidden>
            <ProgressBar progress={progress / amount} backgroundStyle={{ backgroundColor: colors.canvasSecondary }} />
          </Box>
          <Text variant="label12" color="inkTertiary">
            {progress === amount
              ? t('account.section.label.security_level.complete')
              : t('account.section.label.security_level.partial', { amount, progress })}
          </Text>
        </Box>
      )}
    </MenuRow>
  );
}

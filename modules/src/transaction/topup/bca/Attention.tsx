/*
 * Lists three notes about deposits that don't match and, below a divider, a row that opens the
 * support chat. It takes no props and keeps no state, so it can stand under any deposit by BCA.
 */
import { Bullets } from 'modules/shared/rows/Bullets';
import { useTranslation } from 'packages/i18n';
import { ChevronRight, Support } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Divider, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';

/** What happens to money that doesn't match, and whom to ask. */
export function Attention() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The whole row can be pressed, not just its text. The chat is pushed, so going back leads to
  // the deposit again.
  return (
    <Box bg="canvasSecondary" borderRadius="s" p="m" my="m">
      <Bullets
        of={[
          t('deposit.bca.onboarding.bottom_sheet.desc'),
          t('deposit.bca.disclaimer.refund.label'),
          t('deposit.bca.attention.desc2'),
        ]}
      />
      <Box my="s">
        <Divider />
      </Box>
      <TouchableOpacity
        flexDirection="row"
        alignItems="center"
        gap="xs"
        onPress={() => void navigationService.push('ChatSupportScreen')}
      >
        <Support width={16} height={16} color={colors.productPrimary} aria-hidden />
        <Text flex={1} variant="label14" fontFamily="Inter-SemiBold">
          {t('deposit.bca.attention.contact_cs.title')}
        </Text>
        <ChevronRight width={16} height={16} color={colors.inkTertiary} aria-hidden />
      </TouchableOpacity>
    </Box>
  );
}

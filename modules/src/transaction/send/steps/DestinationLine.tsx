/*
 * Draws one row with the label, an icon and a shortened address.
 */
import { useTranslation } from 'packages/i18n';
import { User } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { truncateAddress } from 'packages/utils';

/** Where the send goes. */
export function DestinationLine({ address }: { address: string }) {
  const { t } = useTranslation();
  // The icon gets a colour value from the theme, while Box and Text are given colour names.
  const { colors } = useTheme();
  // The row is one element to a screen reader, and its label holds the full address because the
  // visible text is truncated.
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap="xs"
      px="m"
      py="s"
      borderBottomWidth={1}
      borderColor="outline"
      accessible
      accessibilityLabel={`${t('send.review.label.destination')} ${address}`}
    >
      <Text variant="label14" color="inkTertiary" flex={1}>
        {t('send.review.label.destination')}
      </Text>
      <Box width={22} height={22} borderRadius="full" bg="canvasSecondary" alignItems="center" justifyContent="center">
        <User width={14} height={14} color={colors.inkSecondary} />
      </Box>
      <Text variant="label14" fontFamily="Inter-SemiBold">
        {truncateAddress(address)}
      </Text>
    </Box>
  );
}

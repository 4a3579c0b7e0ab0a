/*
 * Fills the place of an empty history with an icon, a message and, if given, the days that were
 * searched.
 */
import { useTranslation } from 'packages/i18n';
import { Document } from 'packages/icons/Document';
import { Box, Text, useTheme } from 'packages/tessel-ui';

type Props = {
  /**
   * A translation key, not finished text, with a general message as the default. The days, by
   * contrast, are printed exactly as passed.
   */
  title?: string;
  /** Which days these are. */
  days?: string;
};

/** In place of a history in which nothing has happened. */
export function EmptyList({ title = 'pro.history.empty.title', days }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  return (
    <Box alignSelf="center" alignItems="center" minHeight={142} mt="xxl" px="m" gap="xs">
      <Document width={32} height={32} color={colors.inkTertiary} aria-hidden />
      <Text variant="label14" color="inkTertiary" textAlign="center">
        {t(title)}
      </Text>
      {days && (
        <Text variant="label12" color="inkTertiary" textAlign="center">
          {days}
        </Text>
      )}
    </Box>
  );
}

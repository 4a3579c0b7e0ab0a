import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Close } from 'packages/icons';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';
import type { ReactNode } from 'react';

/** The title of a section, and what can be done with it on the right. */
export const SliderHead = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Box flexDirection="row" alignItems="center" justifyContent="space-between" minHeight={44} pl="m" pr="xs">
    <Text flex={1} variant="h3" accessibilityRole="header">
      {title}
    </Text>
    {children}
  </Box>
);

/** Only who is logged in can put a section away. */
export function CloseSection({ section, onPress }: { section: string; onPress: () => void }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { isLoggedIn } = useAuth();
  return isLoggedIn ? (
    <IconButton onPress={onPress} accessibilityLabel={t('home.section.close.label', { section })}>
      <Close width={20} height={20} color={colors.inkTertiary} />
    </IconButton>
  ) : null;
}

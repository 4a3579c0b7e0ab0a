import { useTranslation } from 'packages/i18n';
import { NetworkError, Refresh } from 'packages/icons';
import { useGroupQuery } from 'packages/network';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface ErrorCardProps {
  /** An error text of the server fits here: without one the card says so in its own words. */
  title?: string | null;
  description?: string | null;
  ctaText?: string | null;
  CtaIcon?: ReactElement;
  /** Without it the queries of the whole screen run again. */
  ctaAction?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** In place of a section that could not be loaded, while the rest of the screen goes on. */
export function ErrorCard({ title, description, ctaText, CtaIcon, ctaAction, style }: ErrorCardProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { refetchAll } = useGroupQuery();
  return (
    <Box
      bg="canvasPrimary"
      borderRadius="s"
      borderWidth={1}
      borderColor="canvasOutline"
      p="s"
      pt="m"
      shadowVariant="shadowS"
      style={style}
      testID="ErrorCard"
    >
      <Box flexDirection="row" alignItems="center" justifyContent="center" mt="xxxs">
        <Box alignItems="center" justifyContent="center" pb="xl">
          <NetworkError color={colors.inkTertiary} aria-hidden />
        </Box>
        <Box flex={1} pl="xxxs">
          <Text variant="label12" fontFamily="Inter-SemiBold" pl="xs">
            {title ?? t('section_failed_to_load.title')}
          </Text>
          <Text variant="label12" color="inkSecondary" mt="xxxs" pl="xs">
            {description ?? t('section_failed_to_load.label')}
          </Text>
          <TouchableOpacity
            flexDirection="row"
            alignItems="center"
            p="xs"
            hitSlop={6}
            onPress={() => void (ctaAction ?? refetchAll)()}
          >
            {CtaIcon ?? <Refresh width={16} height={16} color={colors.productPrimary} />}
            <Box flex={1} ml="xs">
              <Text variant="label12" fontFamily="Inter-SemiBold" color="productPrimary">
                {ctaText ?? t('section_failed_to_load.cta')}
              </Text>
            </Box>
          </TouchableOpacity>
        </Box>
      </Box>
    </Box>
  );
}

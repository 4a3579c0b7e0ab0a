/*
 * Shows a pressable card with an icon, a title and a description that leads to the FAQ web page,
 * and exports the headset icon that it draws. The press handler comes from `useOpenFaqWebview`,
 * called here without a flow, so the card opens the retail help pages. Its texts follow the
 * current translation, and it keeps no state of its own.
 */
import { TouchableCard } from 'modules/shared/cards/TouchableCard';
import { useTranslation } from 'packages/i18n';
import { ChevronRight } from 'packages/icons';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import Svg, { Path, type SvgProps } from 'react-native-svg';
import { useOpenFaqWebview } from './help';

/** A headset with its microphone. */
export const ChatCustomerServiceIcon = ({ color, ...props }: SvgProps & { color?: string }) => (
  <Svg width={16} height={16} fill="none" {...props}>
    <Path
      fill={color || '#FAFAFC'}
      d="M8 1.5A5.5 5.5 0 0 0 2.5 7v3.2A1.8 1.8 0 0 0 4.3 12H5a1 1 0 0 0 1-1V8a1 1 0 0 0-1-1H4a4 4 0 0 1 8 0h-1a1 1 0 0 0-1 1v3a1 1 0 0 0 1 1h.9a2 2 0 0 1-1.9 1.3H8.9a1 1 0 1 0 0 1.4H10a3.5 3.5 0 0 0 3.5-3.5V7A5.5 5.5 0 0 0 8 1.5Z"
    />
  </Svg>
);

/** The way to the help pages, for who is stuck. */
export function HelpCenterTouchableCard() {
  const { t } = useTranslation();
  // The chevron is given a resolved colour value from the theme, while the `Box` and `Text`
  // elements here name their theme colours and need no lookup.
  const { colors } = useTheme();
  const title = t('error.help_center.title');
  return (
    <TouchableCard onPress={useOpenFaqWebview()} {...createTestProps('btn-faq')} accessibilityRole="link">
      <Box flexDirection="row" alignItems="center" gap="s" flex={1}>
        <Box width={32} height={32} borderRadius="full" bg="productPrimary" alignItems="center" justifyContent="center">
          <ChatCustomerServiceIcon />
        </Box>
        <Box flex={1}>
          <Text variant="label14" fontFamily="Inter-SemiBold">
            {title}
          </Text>
          <Text variant="label12" color="inkTertiary">
            {t('error.help_center.description')}
          </Text>
        </Box>
        <ChevronRight width={22} height={22} color={colors.productPrimary} />
      </Box>
    </TouchableCard>
  );
}

import { useTranslation } from 'packages/i18n';
import { Box, Text, useTheme } from 'packages/tessel-ui';
import type { IconComponent } from 'packages/tessel-ui/iconComponent';
import { Surface } from 'packages/tessel-ui/surface/Surface';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MARKET_HEADER_HEIGHT } from './MarketBar';

type Props = { isOpen: boolean; close: () => void; children: ReactNode };

/** What else can be done about a market, side by side. It lies below the page's head, above all the rest. */
export function MarketMenu({ isOpen, close, children }: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  return (
    <Surface
      isVisible={isOpen}
      motion="fade"
      onBackButtonPress={close}
      onBackdropPress={close}
      label={t('pro.trade.menu.label')}
      style={{ top: top + MARKET_HEADER_HEIGHT, bottom: 'auto' }}
    >
      <Box flexDirection="row" bg="canvasPrimary" borderTopWidth={1} borderColor="canvasOutline">
        {children}
      </Box>
    </Surface>
  );
}

/** How a button of the menu is laid out. */
export const menuButton = {
  alignItems: 'center',
  justifyContent: 'center',
  gap: 'xxs',
  minHeight: 64,
  py: 'xs',
} as const;

export function MenuContent({ Icon, label }: { Icon: IconComponent; label: string }) {
  const { colors } = useTheme();
  return (
    <>
      <Icon width={24} height={24} color={colors.inkPrimary} aria-hidden />
      <Text variant="label12" textAlign="center">
        {label}
      </Text>
    </>
  );
}

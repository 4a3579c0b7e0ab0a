/*
 * Draws the two tabs at the foot of the earn pages. The page that renders the bar names itself
 * through the screen property, so the bar keeps no state of its own: icon, colour and
 * accessibility state follow from comparing that name with each tab.
 */
import { useTranslation } from 'packages/i18n';
import { Earn, EarnFilled, Wallet, WalletFilled } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Text, TouchableOpacity, useTheme } from 'packages/tessel-ui';
import { useClearOfMessages } from 'packages/tessel-ui/snackbar/controlsInView';
import { useRef } from 'react';

/**
 * The const assertion keeps the screen names as literals, from which the type of the screen
 * property is derived; a new tab here widens that type by itself.
 */
const tabs = [
  { screen: 'EarnProductScreen', Icon: Earn, OpenIcon: EarnFilled, text: 'earn.landing.period&interest.tab' },
  { screen: 'EarnWalletScreen', Icon: Wallet, OpenIcon: WalletFilled, text: 'earn.landing.balance.tab' },
] as const;

/** Changes between what earn offers and what the customer has there. */
export function EarnBottomTabBar({ screen: open }: { screen: (typeof tabs)[number]['screen'] }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const bar = useRef(null);
  // The hook gets the bar's view through this ref, so the ref has to stay on the outer Box.
  useClearOfMessages(bar);
  return (
    <Box ref={bar} flexDirection="row" borderTopWidth={1} borderColor="outline" accessibilityRole="tablist">
      {tabs.map(({ screen, Icon, OpenIcon, text }) => {
        const Mark = screen === open ? OpenIcon : Icon;
        const color = screen === open ? 'productPrimary' : 'inkTertiary';
        // Replacing the page instead of pushing it keeps the history from growing with every
        // change of tab, so going back leaves earn and does not step through the tabs. Pressing
        // the open tab does nothing.
        return (
          <TouchableOpacity
            key={screen}
            flex={1}
            minHeight={50}
            alignItems="center"
            justifyContent="center"
            gap="xxxs"
            accessibilityRole="tab"
            accessibilityState={{ selected: screen === open }}
            onPress={() => screen !== open && void navigationService.replace(screen)}
          >
            <Mark width={20} height={20} color={colors[color]} aria-hidden />
            <Text variant="label10" fontFamily="Inter-SemiBold" color={color}>
              {t(text)}
            </Text>
          </TouchableOpacity>
        );
      })}
    </Box>
  );
}

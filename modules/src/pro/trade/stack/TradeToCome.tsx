/*
 * Draws a header with the drawer button and the market's symbol, and below it a notice in place of
 * the trading sections. The symbol is shown exactly as it is passed.
 */
import { DrawerActions, useNavigation } from '@react-navigation/native';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { OpenSidebar } from 'packages/icons/OpenSidebar';
import { Box, IconButton, Text, useTheme } from 'packages/tessel-ui';

/** A trade page as far as it goes without trading: it names its market, and leads to the others. */
export function TradeToCome({ symbol }: { symbol: string }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The button dispatches an action that a drawer navigator above must handle, so this page
  // belongs inside TradeStack. Its test id is written out here and equals BTN_DRAWER of
  // TRADE_HEADER_TEST_LABELS; a change to one has to be made to the other.
  const navigation = useNavigation();
  return (
    <ScreenContainer safeAreaBottom={false}>
      <Box flexDirection="row" alignItems="center" height={56} px="xs">
        <IconButton
          onPress={() => navigation.dispatch(DrawerActions.openDrawer())}
          testID="btn-market-side"
          accessibilityLabel={t('pro.trade.market.change.label')}
        >
          <OpenSidebar color={colors.inkPrimary} />
        </IconButton>
        <Text variant="h3" accessibilityRole="header" testID="lbl-market">
          {symbol}
        </Text>
      </Box>
      <Box flex={1} justifyContent="center">
        <EmptyState title={t('pro.trade.not_yet.title')} text={t('pro.trade.not_yet.desc')} />
      </Box>
    </ScreenContainer>
  );
}

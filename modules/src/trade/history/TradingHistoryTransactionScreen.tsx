/*
 * Shows one coin's trades under a card that sums them up. The code from the route is put in
 * capitals once and then used for the title, the coin lookup and the list.
 */
import { useNavigation } from '@react-navigation/native';
import { KnownCoin } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { TradingHistoryTransactionList } from './TradingHistoryTransactionList';
import { TradingSummaryCard } from './TradingSummaryCard';

/** All trades of a coin, those that came to nothing included. */
export default function TradingHistoryTransactionScreen() {
  const { route, t } = useCommonProps<'TradingHistoryTransactionScreen'>();
  // Links may write a code in small letters.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('trading_summary.header', { token_name: currencyGroup }),
  });
  // The list is mounted once KnownCoin hands over a wallet, which the card needs. The card goes in
  // as the list's header, so it scrolls away with the trades, and is given no showEntryPoint,
  // since its link leads to this very screen.
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <KnownCoin code={currencyGroup} isAllowUpcoming>
        {(wallet) => (
          <TradingHistoryTransactionList
            currencyGroup={currencyGroup}
            testID="transaction-list"
            HeaderComponent={
              <>
                <TradingSummaryCard wallet={wallet} />
                <Box height={4} bg="canvasSecondary" />
              </>
            }
          />
        )}
      </KnownCoin>
    </ScreenContainer>
  );
}

import { useNavigation } from '@react-navigation/native';
import { useQueryWallets } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { EmptySearchComponent } from 'modules/shared/states/EmptySearchComponent';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { Box, useNavigationHeader } from 'packages/tessel-ui';
import { TradingHistoryTransactionList } from './TradingHistoryTransactionList';
import { TradingSummaryCard } from './TradingSummaryCard';

/** All trades of a coin, those that came to nothing included. */
export default function TradingHistoryTransactionScreen() {
  const { route, t } = useCommonProps<'TradingHistoryTransactionScreen'>();
  // Links write codes as they like.
  const currencyGroup = route.params.currencyGroup.toUpperCase();
  const catalogue = useQueryWallets(true);
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('trading_summary.header', { token_name: currencyGroup }),
  });
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <Section of={catalogue} loading={<LoadingCircle />} failed={(retry) => <BasicErrorView retry={retry} />}>
        {(wallets) => {
          const wallet = wallets.find((known) => known.currencyGroup === currencyGroup);
          return wallet ? (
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
          ) : (
            <EmptySearchComponent searchValue={currencyGroup} />
          );
        }}
      </Section>
    </ScreenContainer>
  );
}

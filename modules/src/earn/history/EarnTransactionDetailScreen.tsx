/*
 * Shows one earn transaction with its asset, icon, name, amount and, for interest, the date and
 * yield. The route can bring the pressed row, its id or both; the row is displayed at once while
 * the query fetches the full record, which then takes its place. Pulling down refetches through
 * the group query. The parts below the Section receive the chosen record and do no fetching of it
 * themselves.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryWallet, WalletLogo } from 'modules/coins/public';
import { RatingTracker } from 'modules/shared/controls/RatingTracker';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { writeDate } from 'packages/utils/writeDate';
import { useEffect } from 'react';
import type { EarnTransaction } from '../api';
import { useQueryEarnTransactionDetail } from '../balances';
import { EarnTransactionTypeNameText } from '../EarnTransactionTypeNameText';
import { EarnTransactionAmountText } from './EarnTransactionAmountText';
import { EarnTransactionItemIcon } from './EarnTransactionItemIcon';

/** One payment of interest. */
export default function EarnTransactionDetailScreen() {
  const { route, t } = useCommonProps<'EarnTransactionDetailScreen'>();
  const { currencyGroup, earnTransactionId, earnTransaction } = route.params;
  // The id given by itself comes first, and the one inside the row is the fallback. With neither,
  // the query receives undefined as its id.
  const fetched = useQueryEarnTransactionDetail({
    currencyGroup,
    earnTransactionId: earnTransactionId ?? earnTransaction?.earn_transaction_id,
  });
  const { isRefresh, refetchAll } = useGroupQuery();
  // The empty dependency list ties this to the page being mounted, so a refresh or the arrival of
  // the fetched record does not report another positive event.
  useEffect(() => RatingTracker.handlePositiveEvent(), []);
  useNavigationHeader({ navigation: useNavigation(), title: t('earn.flexi.history.earn_yield') });
  // Fetched data wins over the row as soon as it exists. If the fetch brings nothing, the row
  // remains the data that Section receives, so the loading and error views matter chiefly when the
  // page was opened with an id alone.
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        // The row that was pressed knows nearly everything.
        of={{ ...fetched, data: fetched.data ?? earnTransaction }}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {(transaction) => (
          <StyledScrollView px="m" refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}>
            <Asset currencyGroup={currencyGroup} />
            <Box alignItems="center" gap="xs" py="xl">
              <EarnTransactionItemIcon earnTransaction={transaction} />
              <EarnTransactionTypeNameText type={transaction.type} currencyGroup={currencyGroup} />
              <EarnTransactionAmountText earnTransaction={transaction} variant="h2" />
            </Box>
            {transaction.type === 'earn_interest' && <EarnTransactionInterestDetail earnTransaction={transaction} />}
          </StyledScrollView>
        )}
      </Section>
    </ScreenContainer>
  );
}

function Asset({ currencyGroup }: { currencyGroup: string }) {
  // Until the wallet is known, or if it has no name, the currency code stands in for the name. The
  // minimum height equals that of the logo, so the content below does not jump when the logo
  // appears.
  const wallet = useQueryWallet({ currencyGroup });
  return (
    <Box flexDirection="row" alignItems="center" gap="xs" minHeight={24} pt="m">
      {wallet && <WalletLogo wallet={wallet} width={24} height={24} />}
      <Text fontFamily="Inter-SemiBold">{wallet?.name ?? currencyGroup}</Text>
    </Box>
  );
}

/**
 * Rendered for the type 'earn_interest' alone; the other types end with the amount.
 */
function EarnTransactionInterestDetail({ earnTransaction }: { earnTransaction: EarnTransaction }) {
  const { t } = useCommonProps();
  // The metadata is optional. The yield row is tested against undefined and not for truth, so a
  // yield of 0 is still shown, while missing metadata leaves the row out.
  const { date, interest_metadata } = earnTransaction;
  return (
    <>
      <LabelValue
        label={t('history.detail.label.date')}
        value={writeDate(date, 'DD MMMM YYYY, HH:mm')}
        valueWidth={2}
      />
      {interest_metadata?.apy !== undefined && (
        <LabelValue label={t('history.detail.label.yield')} value={`${formatNumber(interest_metadata.apy, 2)}%`} />
      )}
    </>
  );
}

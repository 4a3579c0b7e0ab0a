/*
 * Loads one record by its id and shows it under a header that may offer sharing. A record handed
 * over by the opening screen bridges the wait, and the fetched one replaces it as soon as it
 * arrives. The header button and the nudge hang on the same condition, so the nudge never points
 * at a button that isn't there. Pulling down refetches the query group.
 */
import { useNavigation } from '@react-navigation/native';
import { isTrade, useQueryTransactionDetail } from 'modules/records/public';
import { RatingTracker } from 'modules/shared/controls/RatingTracker';
import { useMount } from 'modules/shared/controls/useMount';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useGroupQuery } from 'packages/network';
import { useNavigationHeader } from 'packages/tessel-ui';
import { ShareButton } from './ShareButton';
import { ShareImageNudge } from './ShareImageNudge';
import { TransactionDetail } from './TransactionDetail';

/** One movement of the customer's money, with all that there is to say about it. */
export default function TransactionDetailScreen() {
  const { route, t } = useCommonProps<'TransactionDetailScreen'>();
  // Without a `transaction` from the opener there is nothing to bridge the wait, and the loading
  // circle shows until the query answers.
  const { transactionId, transaction: given, tradingType } = route.params;
  const query = useQueryTransactionDetail({ transactionId });
  // What a list knew of it shows at once, and stays when nothing newer comes.
  const transaction = query.data ?? given;
  // Worked out anew on each render. A trade that the list knew as pending gets its share button
  // and nudge once the query brings back 'success'.
  const canShare = transaction?.status === 'success' && isTrade(transaction);
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('history.detail.header'),
    headerRight: canShare && <ShareButton transaction={transaction} />,
  });
  // Counts the visit when the screen mounts, whether or not the record has loaded, and not again
  // when it is refetched.
  useMount(() => RatingTracker.handlePositiveEvent());
  const { isRefresh, refetchAll } = useGroupQuery();
  return (
    <ScreenContainer safeAreaTop={false} safeAreaBottom={false}>
      <Section
        of={{ ...query, data: transaction }}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {(known) => (
          <>
            {canShare && <ShareImageNudge />}
            <StyledScrollView
              contentContainerStyle={{ padding: 16, paddingBottom: 50 }}
              refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
            >
              <TransactionDetail transaction={known} tradingType={tradingType || 'PAYOUT'} />
            </StyledScrollView>
          </>
        )}
      </Section>
    </ScreenContainer>
  );
}

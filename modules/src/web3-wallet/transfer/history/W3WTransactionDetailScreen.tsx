import { Header } from 'modules/shared/header/Header';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuthW3W, useQueryTransactionDetail } from 'modules/web3-wallet/core/public';
import { withW3WOnboarding } from 'modules/web3-wallet/keys/public';
import { NewcomerPage } from 'modules/web3-wallet/parts/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import { TransactionCancelButton } from './cancel/TransactionCancelButton';
import { kinds, typeOf } from './detail/kinds';
import { TransactionInfo } from './detail/TransactionInfo';

/** All about one transaction of the wallet. */
function W3WTransactionDetailScreen() {
  const { transactionID = '', transactionType = '' } =
    useCommonProps<'W3WTransactionDetailScreen'>().route.params ?? {};
  const { t } = useTranslation();
  const { isW3WAuthenticated } = useAuthW3W();
  const { isRefresh, refetchAll } = useGroupQuery();
  const detail = useQueryTransactionDetail(String(transactionID));
  // A link may call it anything: what it is stands in its record.
  const type = (detail.data && typeOf(detail.data)) ?? transactionType;
  const kind = kinds[type];
  return (
    <ScreenContainer>
      <Header isInsideScreenContainer>
        <Text fontFamily="Inter-SemiBold" accessibilityRole="header" testID={`lbl-transaction-detail-${type}`}>
          {kind && t(kind.title)}
        </Text>
      </Header>
      {isW3WAuthenticated ? (
        <StyledScrollView
          contentContainerStyle={{ paddingBottom: 24 }}
          refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        >
          <Section
            of={detail}
            loading={
              <Box py="xxl">
                <LoadingCircle />
              </Box>
            }
            failed={(retry) => <ErrorCard ctaAction={retry} style={{ margin: 16 }} />}
          >
            {(transaction) =>
              kind && (
                <>
                  <kind.View of={transaction} />
                  <TransactionInfo of={transaction} type={type} />
                  <TransactionCancelButton transaction={transaction} type={type} />
                </>
              )
            }
          </Section>
        </StyledScrollView>
      ) : (
        <NewcomerPage />
      )}
    </ScreenContainer>
  );
}

export default withW3WOnboarding(W3WTransactionDetailScreen);

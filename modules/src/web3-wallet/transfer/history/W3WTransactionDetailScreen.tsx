/*
 * Loads one transaction by the id in the route and draws it according to its type. That type is
 * worked out once and then steers the heading, the view taken from kinds, the info rows and the
 * cancel button, so that they agree with each other. Pulling the page down runs refetchAll.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useQueryTransactionDetail } from 'modules/web3-wallet/core/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { StyledScrollView } from 'packages/components/screen/themedLists';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { useCallback } from 'react';
import { TransactionCancelButton } from './cancel/TransactionCancelButton';
import { kinds, typeOf } from './detail/kinds';
import { TransactionInfo } from './detail/TransactionInfo';

/** All about one transaction of the wallet. */
export default function W3WTransactionDetailScreen() {
  // The params can be missing altogether or one by one; each then falls back to an empty string.
  const { transactionID = '', transactionType = '' } =
    useCommonProps<'W3WTransactionDetailScreen'>().route.params ?? {};
  const { isRefresh, refetchAll } = useGroupQuery();
  const detail = useQueryTransactionDetail(String(transactionID));
  // A link may call it anything: what it is stands in its record.
  const type = (detail.data && typeOf(detail.data)) ?? transactionType;
  // The route's type serves until the record has come, and after that only if the record names
  // none. A type that kinds doesn't know gives undefined here: the page then has no heading and
  // stays blank below it, even with the record loaded.
  const kind = kinds[type];
  // Depends on type, so the heading is made anew when the record corrects what the route said.
  useNavigationHeader({
    navigation: useNavigation(),
    headerTitle: useCallback(() => <Title type={type} />, [type]),
  });
  return (
    <ScreenContainer safeAreaTop={false}>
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
          isWide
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
    </ScreenContainer>
  );
}

function Title({ type }: { type: string }) {
  const { t } = useTranslation();
  const kind = kinds[type];
  // An empty heading would be read out.
  if (!kind) return null;
  return (
    <Text fontFamily="Inter-SemiBold" accessibilityRole="header" testID={`lbl-transaction-detail-${type}`}>
      {t(kind.title)}
    </Text>
  );
}

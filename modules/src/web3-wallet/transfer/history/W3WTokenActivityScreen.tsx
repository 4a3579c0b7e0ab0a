/*
 * Lists the transactions of a single token, which arrives in the route params: its symbol goes
 * into the header, its id narrows the list. The query for resting tokens only decides whether an
 * empty list offers to receive some.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useQueryRestingTokens } from 'modules/web3-wallet/core/public';
import { HistoryListEmptyComponent } from 'modules/web3-wallet/parts/public';
import { ScreenContainer } from 'packages/components';
import { useTranslation } from 'packages/i18n';
import { useNavigationHeader } from 'packages/tessel-ui';
import { TransactionHistoryList } from './list/TransactionHistoryList';

/** What has happened with one token. */
export default function W3WTokenActivityScreen() {
  const { token } = useCommonProps<'W3WTokenActivityScreen'>().route.params;
  const { t } = useTranslation();
  // Until this is known, has gives undefined and not false, so the receive button stays away for
  // that time too.
  const { data: resting } = useQueryRestingTokens();
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('web3.market_screener.token_activity.title', { token_name: token.symbol }),
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      <TransactionHistoryList
        token_id={token.id}
        // What rests can't be received either.
        empty={<HistoryListEmptyComponent showReceiveButton={resting?.has(token.id) === false} />}
      />
    </ScreenContainer>
  );
}

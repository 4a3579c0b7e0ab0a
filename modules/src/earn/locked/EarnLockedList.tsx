/*
 * Lists the locked deposits of one asset below a card for that asset. The query's result goes
 * through `useListOf`, which is given the loading and empty views and returns props that are
 * spread over the list. Each deposit is drawn by `EarnLockedListItem`.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useAuth } from 'packages/auth';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { useListOf } from 'packages/components/states/useListOf';
import { useTranslation } from 'packages/i18n';
import { Box, Separator } from 'packages/tessel-ui';
import { useQueryEarnLockeds } from '../balances';
import { EarnWalletDetailCardV3 } from '../detail/EarnWalletDetailCardV3';
import { EarnLockedListItem } from './EarnLockedListItem';

/** The customer's locked deposits of an asset. */
export function EarnLockedList({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const positions = useQueryEarnLockeds(currencyGroup);
  // Without a login the list is empty whatever the query holds, so deposits from an earlier
  // session aren't shown.
  const data = isLoggedIn ? positions.data : [];
  // The refresh control is taken out here, because the rest is spread onto the list and would
  // bring it along.
  const { refreshControl: _ofThePage, ...list } = useListOf(
    { ...positions, data },
    {
      loading: (
        <Box px="m">
          <RowShapes length={3} />
        </Box>
      ),
      empty: <EmptyState title={t('earn.locked.empty.title')} text={t('earn.locked.empty.desc')} />,
    },
  );
  return (
    <StyledFlatList
      data={data}
      keyExtractor={({ earn_transaction_id }) => earn_transaction_id}
      ListHeaderComponent={<EarnWalletDetailCardV3 currencyGroup={currencyGroup} isLockedEarn />}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => <EarnLockedListItem item={item} currencyGroup={currencyGroup} />}
      {...list}
    />
  );
}

/*
 * Lists the customer's locked deposits of an asset under a `BalanceCard` for the locked side.
 * Pages come from `useQueryEarnLockeds` and more are fetched as the end of the list is reached.
 * When there are no rows, a `Section` in the list's place for emptiness tells loading, failure and
 * a truly empty answer apart. Each row leads to the detail screen of its deposit.
 */
import { RowShapes } from 'modules/shared/rows/RowShapes';
import { StyledFlatList } from 'modules/shared/screen/lists';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Section } from 'modules/shared/states/Section';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Cell, Separator, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { LockedEarnPosition } from '../api';
import { useQueryEarnLockeds } from '../balances';
import { BalanceCard } from './BalanceCard';

const DAY_HOURS = 24;

/** The customer's locked deposits of an asset. */
export function EarnLockedList({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const positions = useQueryEarnLockeds(currencyGroup);
  const { hasNextPage, isFetchingNextPage, fetchNextPage } = positions;
  // The query is disabled for guests, so its data would stay undefined and look like loading. An
  // empty array makes it a known answer with nothing in it.
  const data = isLoggedIn ? positions.data : [];
  // `onEndReached` can fire repeatedly, hence the check that a next page exists and none is under
  // way. The spread into `Section` puts `data` after `positions`, so that the guest's empty array
  // replaces the query's own value.
  return (
    <StyledFlatList
      data={data}
      keyExtractor={({ earn_transaction_id }) => earn_transaction_id}
      ListHeaderComponent={<BalanceCard currencyGroup={currencyGroup} isLocked />}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => <PositionRow position={item} currencyGroup={currencyGroup} />}
      onEndReached={() => hasNextPage && !isFetchingNextPage && void fetchNextPage()}
      ListEmptyComponent={
        <Section
          of={{ ...positions, data }}
          loading={
            <Box px="m">
              <RowShapes length={3} />
            </Box>
          }
          empty={<EmptyState title={t('earn.locked.empty.title')} text={t('earn.locked.empty.desc')} />}
        />
      }
    />
  );
}

function PositionRow({ position, currencyGroup }: { position: LockedEarnPosition; currencyGroup: string }) {
  const { t } = useTranslation();
  // A position carries two ids: `earn_transaction_id` is the key in the list and in paging,
  // `transaction_id` is the one by which the detail screen looks the deposit up.
  const { period, remaining_hours, percentage, asset_amount, transaction_id: transactionId } = position;
  // Days passed, from the hours left. A begun day counts as still remaining: with a period of 30
  // and 49 hours left, 49 / 24 rounds up to 3, which gives 27. The bounds keep the result from 0
  // to `period`, should the hours left exceed the period or fall below zero.
  const passed = Math.min(period, Math.max(0, period - Math.ceil(remaining_hours / DAY_HOURS)));
  return (
    <Cell
      title={`${currencyGroup} ${bn(asset_amount).toFormat()}`}
      description={t('earn.locked.progress.label', { passed, period })}
      value={
        <Text variant="label14" fontFamily="Inter-SemiBold" color="inkSuccess">
          {t('earn.general_label.interest', { amount: bn(percentage).toFormat() })}
        </Text>
      }
      onPress={() => void navigationService.push('EarnLockedDetailScreen', { transactionId })}
      testIDProps={{ cell: 'btn-locked-position' }}
    />
  );
}

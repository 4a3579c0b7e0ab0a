import { RowShapes } from 'modules/shared/rows/RowShapes';
import { SectionList } from 'modules/shared/screen/lists';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { Section } from 'modules/shared/states/Section';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { Clock } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Box, Cell, Separator, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { useMemo } from 'react';
import { useQueryEarnOnProgressInterest, useQueryEarnTransactionInterests } from '../balances';
import { byDay } from '../history/byDay';
import { EarnTransactionItem } from '../history/EarnTransactionItem';
import { BalanceCard } from './BalanceCard';

type Props = { currencyGroup: string };

/** Interest that has been paid, day by day. */
export function EarnInterestListV2({ currencyGroup }: Props) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const interests = useQueryEarnTransactionInterests(currencyGroup);
  const { hasNextPage, isFetchingNextPage, fetchNextPage } = interests;
  const data = isLoggedIn ? interests.data : [];
  const sections = useMemo(() => byDay(data ?? []), [data]);
  return (
    <SectionList
      sections={sections}
      keyExtractor={({ earn_transaction_id }) => earn_transaction_id}
      ListHeaderComponent={
        <>
          <BalanceCard currencyGroup={currencyGroup} isLocked={false} />
          <Ongoing currencyGroup={currencyGroup} />
        </>
      }
      renderSectionHeader={({ section }) => (
        <Text variant="label12" color="inkTertiary" bg="canvasSecondary" px="m" py="xxs">
          {section.title.toUpperCase()}
        </Text>
      )}
      ItemSeparatorComponent={Separator}
      renderItem={({ item }) => <EarnTransactionItem transaction={item} currencyGroup={currencyGroup} />}
      onEndReached={() => hasNextPage && !isFetchingNextPage && void fetchNextPage()}
      ListEmptyComponent={
        <Section
          of={{ ...interests, data }}
          loading={
            <Box px="m">
              <RowShapes length={3} />
            </Box>
          }
          empty={
            <EmptyState
              title={t('earn.landing_asset.empty.title.update')}
              text={t('earn.landing_asset.empty.desc.update')}
            />
          }
        />
      }
    />
  );
}

/** What the next payment will bring. */
function Ongoing({ currencyGroup }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { data } = useQueryEarnOnProgressInterest(currencyGroup);
  if (!data?.due_date) return null;
  const hour = String(new Date(data.due_date).getHours()).padStart(2, '0');
  return (
    <Cell
      icon={<Clock color={colors.alertWarning} />}
      title={t('earn.flexi.ongoing_interest.entry')}
      description={t('earn.flexi.ongoing_interest.entry.desc', { payment_time: `${hour}:00` })}
      value={
        <Text variant="label14" fontFamily="Inter-Medium">
          {`${currencyGroup} ${bn(data.total_interest_amount ?? 0).toFormat()}`}
        </Text>
      }
      onPress={() => void navigationService.push('EarnInterestDistributionScreen', { currencyGroup })}
    />
  );
}

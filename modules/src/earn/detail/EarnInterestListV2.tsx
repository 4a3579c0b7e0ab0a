/*
 * Shows the flexible side of an asset as one scrolling list of interest payments. The paged query
 * goes to `EarnTransactionList` whole, while the balance card, the announcements and the ongoing
 * interest travel along as its head. Each of the parts that need server data asks for it by
 * `currencyGroup`, so nothing but that name is passed down.
 */
import dayjs from 'dayjs';
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_EARN_DETAIL_SCREEN } from 'modules/announcements/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { useTranslation } from 'packages/i18n';
import { Clock } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Cell, Text, useTheme } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryEarnOnProgressInterest, useQueryEarnTransactionInterests } from '../balances';
import { K_MAX_DP_EARN } from '../decimals';
import { EarnTransactionList } from '../history/EarnTransactionList';
import { EarnWalletDetailCardV3 } from './EarnWalletDetailCardV3';

type Props = { currencyGroup: string };

/** Interest that has been paid, day by day. */
export function EarnInterestListV2({ currencyGroup }: Props) {
  const { t } = useTranslation();
  // The hook is called inside the props, yet it runs on every render in the same order, as React
  // demands. Moving it behind a condition would break that.
  return (
    <EarnTransactionList
      of={useQueryEarnTransactionInterests(currencyGroup)}
      head={
        <>
          <EarnWalletDetailCardV3 currencyGroup={currencyGroup} />
          <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_EARN_DETAIL_SCREEN} additionalInfo={currencyGroup} />
          <Ongoing currencyGroup={currencyGroup} />
        </>
      }
      empty={
        <EmptyState
          title={t('earn.landing_asset.empty.title.update')}
          text={t('earn.landing_asset.empty.desc.update')}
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
  // Without a due date there is no payment to announce, so the row is left out; the same holds
  // while the answer is loading. For guests the query is disabled and fetches nothing.
  if (!data?.due_date) return null;
  // The time is cut to the full hour, not rounded: a due date of 14:35 is written as 14:00. The
  // amount is formatted with `K_MAX_DP_EARN`, since a single payment can be too small to show up
  // with fewer decimals.
  return (
    <Cell
      variant="cell-24"
      icon={<Clock color={colors.alertWarning} />}
      title={t('earn.flexi.ongoing_interest.entry')}
      description={t('earn.flexi.ongoing_interest.entry.desc', { payment_time: dayjs(data.due_date).format('HH:00') })}
      value={
        <Text fontFamily="Inter-Medium" numberOfLines={1} adjustsFontSizeToFit maxWidth="100%">
          {`${currencyGroup} ${formatNumber(data.total_interest_amount ?? 0, K_MAX_DP_EARN)}`}
        </Text>
      }
      onPress={() => void navigationService.push('EarnInterestDistributionScreen', { currencyGroup })}
      testIDProps={{ cell: 'btn-ongoing-interest' }}
    />
  );
}

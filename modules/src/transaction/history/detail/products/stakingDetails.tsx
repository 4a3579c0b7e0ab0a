/*
 * Draws the details of a stake, of staking interest and of an unstake, each by joining the record
 * with an answer fetched by id. While that answer is on its way, placeholder rows stand in;
 * interest and stake also name one row, made from the record alone, for an empty answer. A pending
 * unstake gets a button as well: it opens a popup, and only confirming there sends the
 * cancellation.
 */
import dayjs from 'dayjs';
import { getAmount } from 'modules/records/public';
import { LabelValue } from 'modules/shared/rows/LabelValue';
import { StakingLevelChip, useQueryUnstakeTransactionDetail, useQueryUnstakingDurations } from 'modules/staking/public';
import { PopupService } from 'packages/components';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Button } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import type { BodyProps } from '../BodyProps';
import { DateRow, formatMoment, Rule, StatusRow } from '../rows';
import { LoadingRows } from './LoadingRows';
import { useQueryStakingInterestTransactionDetail, useQueryStakingTransactionDetail } from './stakingQueries';
import { useCancelUnstake } from './useCancelUnstake';

/**
 * Apart from the date row kept for an empty answer, everything here comes from the fetched
 * interest, including the date.
 */
export function StakeInterestTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  // The record may refer to no interest. The hook then gives null as data and sends no request,
  // which is the case the empty row is for.
  const interest = useQueryStakingInterestTransactionDetail(transaction.reference_tx_id);
  return (
    <Section of={interest} loading={<LoadingRows count={3} />} empty={<DateRow transaction={transaction} />}>
      {(known) =>
        known && (
          <>
            <LabelValue label={t('history.detail.label.date')} value={formatMoment(known.created_at)} valueWidth={2} />
            <LabelValue
              label={t('history.staking_interest.level.label')}
              value={<StakingLevelChip label={`Level ${known.tier}`} alignSelf="flex-end" borderWidth={0} />}
            />
            <LabelValue
              label={t('dvq.\u200blanding.\u200bbenefits.\u200bstaking_apy')}
              value={t('dvq.\u200b\u200blanding.\u200b\u200bbenefits.\u200b\u200bstaking_\u200bapy.value', {
                apy: formatNumber(known.percentage),
              })}
            />
          </>
        )
      }
    </Section>
  );
}

/**
 * The fetched status replaces the one in the record: if the record says 'pending' and the stake
 * says 'failed', the row shows 'failed'. The spread makes a copy, so the record that other
 * components share stays as it was.
 */
export function StakeTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  const stake = useQueryStakingTransactionDetail(transaction.transaction_id);
  return (
    <Section of={stake} loading={<LoadingRows count={2} />} empty={<StatusRow transaction={transaction} />}>
      {(known) =>
        known && (
          <>
            <StatusRow transaction={{ ...transaction, status: known.status }} />
            <LabelValue label={t('history.staking.date')} value={formatMoment(known.date)} valueWidth={2} />
          </>
        )
      }
    </Section>
  );
}

/**
 * Two statuses are at work. The record's own drives the status row and the cancel button, while
 * the fetched one decides whether an estimated end is shown. The button stands outside Section, so
 * it does not wait for the query.
 */
export function UnstakeTransactionDetailScreen({ transaction }: BodyProps) {
  const { t } = useTranslation();
  const { transaction_id, created_at, status } = transaction;
  const unstake = useQueryUnstakeTransactionDetail(transaction_id);
  // The estimate compares whole hours, since dayjs cuts the fraction off: an end 59 minutes after
  // the start gives 0 and reads as instant, one 60 minutes after gives 1 and shows the date. The
  // fee goes through Number because a text of '0' is truthy by itself; '0' and '0.00' both hide
  // the row, and so does a missing percentage, which becomes NaN.
  return (
    <>
      <Section of={unstake} loading={<LoadingRows count={3} />}>
        {({ end_unstake_date_time: end, status: unstakeStatus, fee_percentage, asset_name, fee_amount }) => (
          <>
            <StatusRow transaction={transaction} />
            <LabelValue
              label={t('history.label.staking.unstake_date')}
              value={formatMoment(created_at)}
              valueWidth={2}
            />
            {end && unstakeStatus === 'pending' && (
              <LabelValue
                label={t('history.label.estimated_complete')}
                value={
                  dayjs(end).diff(created_at, 'hour') === 0
                    ? t('staking.unstake.duration_instant.title')
                    : formatMoment(end)
                }
              />
            )}
            {Boolean(Number(fee_percentage)) && (
              <LabelValue
                label={t('history.label.staking_fee', { fee: formatNumber(fee_percentage) })}
                value={`${asset_name} ${formatNumber(fee_amount)}`}
              />
            )}
            <Rule />
            <LabelValue
              isLabelBold
              isValueBold
              label={t('staking.unstake.total_received')}
              value={getAmount(transaction, 'total_amount')}
            />
          </>
        )}
      </Section>
      {status === 'pending' && <CancelUnstake transaction={transaction} />}
    </>
  );
}

/**
 * The button shows at once. The durations serve only the text of the popup, so cancelling does not
 * depend on them.
 */
function CancelUnstake({ transaction: { transaction_id, transaction_amount } }: BodyProps) {
  const { t } = useTranslation();
  const { currency } = transaction_amount;
  // The empty list stands in until the durations arrive, so that the map below has something to
  // work on.
  const { data: durations = [] } = useQueryUnstakingDurations(currency);
  const cancel = useCancelUnstake();
  // Takes the longest duration: 0, 3 and 7 give 7. The leading 0 covers an empty list, for which
  // Math.max alone would give -Infinity.
  const days = Math.max(0, ...durations.map(({ duration_in_days }) => duration_in_days));
  // With 0 days the description is false rather than a sentence about a wait of 0 days.
  const confirm = () =>
    void PopupService.show({
      type: 'danger',
      title: t('staking.unstake.confirmation.popup.title'),
      description: days > 0 && t('staking.unstake.desc.popup.desc', { days, tokenType: currency }),
      confirmText: t('staking.unstake.confirmation.popup.yes.cta'),
      cancelText: t('faq.button.close_this'),
      // The popup is not handed the promise; useCancelUnstake covers the screen itself while the
      // request runs.
      onConfirm: () => void cancel(transaction_id),
    });
  return (
    <Box mt="m">
      <Button variant="danger" onPress={confirm}>
        {t('history.unstake_cancel.cta')}
      </Button>
    </Box>
  );
}

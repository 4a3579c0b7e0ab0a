/*
 * Shows what became of an unstake whose transaction id comes with the route. The general record
 * and the unstake detail are asked for together and joined into one state, from which Section
 * picks the loading, failed or finished view. The finished view combines the record's creation
 * time and status with the detail to work out the days of waiting and the texts. While loading or
 * after a failure the title is the same and needs no answer, so the customer reads that the
 * unstake was accepted either way.
 */
import dayjs from 'dayjs';
import { WalletLogoByCurrencyGroup } from 'modules/coins/public';
import { useQueryTransactionDetail } from 'modules/records/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { CheckmarkRipple, LoadingCircle, Ripple } from 'packages/components/loaders';
import { ResultScreen } from 'packages/components/screen/ResultScreen';
import { Section } from 'packages/components/states/Section';
import { combineQueries } from 'packages/network';
import { Button } from 'packages/tessel-ui';
import { formatNumber } from 'packages/utils/formatAmount';
import type { UnstakeTransactionDetail } from '../api';
import { useQueryUnstakeTransactionDetail } from '../queries';
import { ToStaking } from '../ToStaking';
import { UnstakeRows } from './UnstakeRows';

/** An unstake has begun, and is over at once or in some days. */
export default function UnstakeSuccessScreen() {
  const { colors, route, t } = useCommonProps<'UnstakeSuccessScreen'>();
  const { transactionId } = route.params;
  const unstake = combineQueries(
    [useQueryTransactionDetail({ transactionId }), useQueryUnstakeTransactionDetail(transactionId)],
    (record, detail) => ({ record, detail }),
  );
  // Whatever becomes of its details, it has begun: nobody may think otherwise and do it again.
  const title = t('staking.unstake.accepted.title');
  return (
    <Section
      of={unstake}
      loading={
        <ResultScreen mark={<LoadingCircle color={colors.staticLight} />} title={title}>
          <ToStaking />
        </ResultScreen>
      }
      failed={(retry) => (
        <ResultScreen title={title} text={t('staking.unstake.accepted.desc')}>
          <ToStaking />
          <Button variant="text-button" textColor="staticLight" mt="xs" onPress={() => void retry()}>
            {t('error.button.try_again')}
          </Button>
        </ResultScreen>
      )}
    >
      {({ record, detail }) => (
        <Unstaked begun={record.created_at} hasEnded={record.status === 'success'} {...detail} />
      )}
    </Section>
  );
}

/**
 * The detail's own fields lie flat beside two taken from the record: when the unstake was created,
 * and whether its status is 'success'.
 */
type Props = UnstakeTransactionDetail & { begun: string; hasEnded: boolean };

function Unstaked({ begun, hasEnded, end_unstake_date_time, ...unstake }: Props) {
  const { t } = useCommonProps();
  const { asset_name: currency, fee_percentage, fee_amount, final_amount } = unstake;
  // A missing end time falls back to the start, so days becomes 0 and neither a waiting text nor
  // an end date appears. Both ends are cut to midnight before they are compared: from the 1st at
  // 23:00 to the 2nd at 08:00 counts as 1, where the bare nine hours would give 0.
  const end = dayjs(end_unstake_date_time ?? begun);
  // As the calendar counts: what comes back tomorrow morning takes a day.
  const days = end.startOf('day').diff(dayjs(begun).startOf('day'), 'day');
  // The title names amount and coin, while the texts below take the coin as token_name.
  const named = { amount: formatNumber(unstake.amount), currency };
  const token = { token_name: currency };
  return (
    <ResultScreen
      mark={
        hasEnded ? (
          <CheckmarkRipple />
        ) : (
          <Ripple color="staticLight">
            <WalletLogoByCurrencyGroup currencyGroup={currency} width={55} height={55} />
          </Ripple>
        )
      }
      title={t(hasEnded ? 'staking.unstake.successful.title' : 'transaction.unstake.in_progress', named)}
      text={
        hasEnded
          ? t('staking.unstake.confirm_wait.desc', token)
          : days > 0
            ? t('staking.unstake.success.desc', { ...token, count: days })
            : undefined
      }
      detail={
        <UnstakeRows
          mt="xl"
          days={days}
          end={days > 0 ? end : undefined}
          fee={fee_percentage}
          feeAmount={fee_amount}
          finalAmount={final_amount}
          currencyGroup={currency}
          color="staticLight"
        />
      }
    >
      <ToStaking />
    </ResultScreen>
  );
}

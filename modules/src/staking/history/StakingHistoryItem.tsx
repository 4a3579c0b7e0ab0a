/*
 * Draws one transaction as a cell that opens its detail screen by transaction id. The status
 * steers most of it: it picks the icon colour, the amount's colour and whether the amount has a
 * sign. The text below the title comes from a function that a local hook returns, which writes a
 * date for settled moves and the remaining time for pending ones.
 */
import dayjs from 'dayjs';
import { getTransactionIconColor } from 'modules/records/public';
import { useFormatDistance } from 'modules/shared/screen/useFormatDistance';
import { useTranslation } from 'packages/i18n';
import { Stake, Unstake } from 'packages/icons';
import { navigationService } from 'packages/navigation';
import { Cell, Text, useTheme } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import { writeDate } from 'packages/utils/writeDate';
import type { StakingTransaction } from '../api';
import { StakingTransactionTypeNameText } from '../StakingTransactionTypeNameText';

type Props = { currencyGroup: string; data: StakingTransaction };

const icons = { stake: Stake, unstake: Unstake };

/** One stake or unstake, with the way to its details. */
export function StakingHistoryItem({ currencyGroup, data }: Props) {
  const { colors } = useTheme();
  const { type, status, amount, transaction_id: transactionId } = data;
  // A type without an entry gives undefined here, and the cell then gets no icon.
  const Icon = icons[type];
  const isOver = status === 'success';
  // Used only once the move has succeeded. An unstake of 5.25 then reads "- DVQ 5,25", while a
  // pending or canceled one has no sign.
  const sign = type === 'unstake' ? '- ' : '+ ';
  const color = isOver ? (type === 'stake' ? 'inkSuccess' : 'inkPrimary') : 'inkTertiary';
  const stateOf = useStateText();
  return (
    <Cell
      icon={Icon && <Icon color={colors[getTransactionIconColor(status)]} aria-hidden />}
      title={
        <StakingTransactionTypeNameText
          type={type}
          currency={currencyGroup}
          variant="label14"
          fontFamily="Inter-SemiBold"
        />
      }
      description={stateOf(data)}
      // Beside a long amount a date needs a second line.
      descriptionStyle={{ numberOfLines: 2 }}
      value={
        <Text variant="label14" fontFamily="Inter-SemiBold" color={color} textAlign="right">
          {`${isOver ? sign : ''}${currencyGroup} ${bn(amount).toFormat()}`}
        </Text>
      }
      onPress={() => void navigationService.navigate('TransactionDetailScreen', { transactionId })}
      testIDProps={{ cell: 'btn-staking-move' }}
    />
  );
}

/** How far it is: for an unstake on its way, the time that is left. */
function useStateText() {
  const { t } = useTranslation();
  const formatDistance = useFormatDistance();
  return ({ type, status, date, unstake_metadata }: StakingTransaction) => {
    if (status !== 'pending') {
      return t(`transaction.${type}.${status}`, { time: writeDate(date, 'D MMM YYYY, HH:mm') });
    }
    // The null matters: dayjs reads undefined as the present moment but null as an invalid date. A
    // missing end thus gives NaN for the time left, which fails the test for more than 0 just as a
    // past end does.
    const end = dayjs(unstake_metadata?.end_unstake_date ?? null);
    const left = end.diff(dayjs());
    // The exchange may be late: what has ended has no time left.
    if (!(left > 0)) return t('staking.history.status.inprogress');
    // Whole days, cut off and not rounded: 77 hours give 3, and 20 hours give 0, which moves on to
    // the text that writes the distance in smaller units.
    const days = end.diff(dayjs(), 'day');
    return days > 0
      ? t('transaction.unstake.pending', { count: days })
      : t('staking.history.status.in_prorgess.less_1day', { diff: formatDistance(end.toDate(), new Date()) });
  };
}

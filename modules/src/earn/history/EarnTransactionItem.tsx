import dayjs from 'dayjs';
import { Cell, Text } from 'packages/tessel-ui';
import { bn } from 'packages/utils/bn';
import type { EarnTransaction } from '../api';
import { EarnTransactionTypeNameText } from '../EarnTransactionTypeNameText';

const outgoing = ['earn_withdraw', 'locked_earn_disburse'];

type Props = { transaction: EarnTransaction; currencyGroup: string };

/** One movement of earn. */
export function EarnTransactionItem({ transaction: { type, amount, date }, currencyGroup }: Props) {
  const isOut = outgoing.includes(type);
  return (
    <Cell
      title={<EarnTransactionTypeNameText type={type} currencyGroup={currencyGroup} fontFamily="Inter-SemiBold" />}
      description={dayjs(date).format('HH:mm')}
      value={
        <Text variant="label14" fontFamily="Inter-Medium" color={isOut ? 'inkPrimary' : 'inkSuccess'}>
          {`${isOut ? '-' : '+'} ${currencyGroup} ${bn(amount).toFormat()}`}
        </Text>
      }
    />
  );
}

import { BalanceText } from 'modules/coins/public';
import { rupiahText, type W3WHistoryItem, w3wFormatCryptoAmount } from 'modules/web3-wallet/core/public';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Cell, Text } from 'packages/tessel-ui';
import type { CellProps } from 'packages/tessel-ui/cell/Cell';
import type { TextProps } from 'packages/tessel-ui/Text';
import { bn } from 'packages/utils/bn';
import { phaseColors, phaseOf } from '../phase';

export type W3WTransaction = W3WHistoryItem['transaction'];

type Props = Pick<CellProps, 'icon' | 'title' | 'description' | 'value' | 'supportingValue'> & {
  transaction: W3WTransaction;
  testID?: string;
};

/** One entry of the history, whatever it was; a press tells all about it. */
export const HistoryRow = ({ transaction: { id, transaction_type }, testID, ...props }: Props) => (
  <Cell
    borderBottomWidth={0}
    {...props}
    onPress={() =>
      void navigationService.navigate('W3WTransactionDetailScreen', {
        transactionID: id,
        transactionType: transaction_type,
      })
    }
    testIDProps={{ cell: testID, title: 'lbl-transaction-name' }}
  />
);

type AmountProps = TextProps & {
  /** "+", "-" or "~"; nothing for what has neither come nor gone. */
  sign?: string;
  symbol: string;
  amount?: string;
};

/** "+ USDC 25", or bullets while the customer hides balances; nothing while nobody knows how much. */
export const HistoryAmount = ({ sign, symbol, amount, ...props }: AmountProps) =>
  amount === undefined ? null : (
    <BalanceText
      variant="label14"
      fontFamily="Inter-SemiBold"
      textAlign="right"
      maxWidth="100%"
      enableObfuscation
      {...props}
    >
      {[sign, symbol, w3wFormatCryptoAmount(amount)].filter(Boolean).join(' ')}
    </BalanceText>
  );

type WorthProps = { amount?: string; price?: string; testID: string };

/** What it is worth by now; nothing for what nobody trades. */
export const HistoryWorth = ({ amount, price, testID }: WorthProps) =>
  amount === undefined || price === undefined ? null : (
    <BalanceText
      variant="label12"
      color="inkTertiary"
      textAlign="right"
      maxWidth="100%"
      mt={2}
      enableObfuscation
      testID={testID}
    >
      {rupiahText(bn(price).times(amount))}
    </BalanceText>
  );

/** How a transaction stands, unless it has simply happened. `isOver` when no money has moved, and none will. */
export function statusOf({ transaction_status }: W3WTransaction) {
  const phase = phaseOf(transaction_status);
  if (!phase || phase === 'success') return undefined;
  return { phase, isOver: phase === 'failed' || phase === 'canceled' };
}

/** What the row says of that. */
export function HistoryStatus({ of: { phase } }: { of: NonNullable<ReturnType<typeof statusOf>> }) {
  const { t } = useTranslation();
  return (
    <Text variant="label12" color={phaseColors[phase]} textAlign="right" mt={2} testID="lbl-transaction-status">
      {t(`web3.history.entry_status.${phase}`)}
    </Text>
  );
}

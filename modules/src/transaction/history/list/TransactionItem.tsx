/*
 * Turns one record of the history into its row. A table from transaction type to component picks
 * the layout for transfers, earn, staking, trades or referral commission. All but the last fill
 * the slots of the shared HistoryRow, which also opens the details; the commission is left to the
 * referral feature's own item. Small helpers at the end give amounts their common look and let a
 * status note take the place of the worth. The exported component is memoised, so a parent's
 * render reaches a row only when its record is another object.
 */
import { EarnTransactionTypeNameText } from 'modules/earn/public';
import type { TransactionAmountKey, TransactionRecord, TransactionType } from 'modules/records/public';
import {
  getStatusNote,
  getTokenInBrackets,
  getTradedCurrencyGroup,
  getTransactionTradingDirection,
  TransactionItemExchangeText,
  TransactionItemIcon,
  TransactionItemStatusText,
  TransactionItemValueTextV2,
  TransactionStatusDetailText,
} from 'modules/records/public';
import { ReferralV2CommissionHistoryItem } from 'modules/referral/public';
import { StakingTransactionTypeNameText } from 'modules/staking/public';
import { useTranslation } from 'packages/i18n';
import { Separator, Text } from 'packages/tessel-ui';
import { createTestProps } from 'packages/utils/testProps';
import { type ComponentType, memo } from 'react';
import { HistoryRow } from './HistoryRow';
import { UnstakeCountdownText } from './UnstakeCountdownText';

type Props = { transaction: TransactionRecord };

/** One movement of money in the history; nothing for a kind that this version doesn't know. */
export const TransactionItem = memo(function TransactionItem({ transaction }: Props) {
  // The table is read while rendering, so it can stand further down. The separator sits inside the
  // same condition, so that an unknown type doesn't leave a stray line behind.
  const Row = rows[transaction.transaction_type];
  return (
    Row && (
      <>
        <Row transaction={transaction} />
        <Separator />
      </>
    )
  );
});

const titleLook = { fontFamily: 'Inter-SemiBold', numberOfLines: 1 } as const;

/**
 * Serves the types whose title is just their filter label and the token. A type mapped to it
 * therefore needs a translation under history.filter.label. Both the amount and its worth are read
 * from transfer_amount, unlike the earn and staking rows, which read total_amount.
 */
function BasicTransactionItem({ transaction }: Props) {
  const { t } = useTranslation();
  const { transaction_type: type } = transaction;
  // HistoryRow centres the icon in a box of 24 by 24, so the 28 of a receive reaches 2 beyond it
  // on each side and does not shift the text.
  const size = type === 'receive' ? 28 : 24;
  return (
    <HistoryRow
      transaction={transaction}
      icon={<TransactionItemIcon transaction={transaction} width={size} height={size} />}
      title={
        <Text {...titleLook} {...createTestProps(`lbl-${type}`)}>
          {t(`history.filter.label.${type}`) + getTokenInBrackets(transaction)}
        </Text>
      }
      amount={<Amount transaction={transaction} valueKey="transfer_amount" testID={`lbl-${type}-amount-coin`} />}
      status={<TransactionItemStatusText transaction={transaction} {...createTestProps(`lbl-${type}-at`)} />}
      detail={
        <StatusDetailText transaction={transaction} valueKey="transfer_amount" testID={`lbl-${type}-amount-coin-idr`} />
      }
    />
  );
}

/**
 * Passes no detail, so the second line holds only the status. The title is worded by the earn
 * feature from the type and the currency.
 */
function EarnTransactionItem({ transaction }: Props) {
  const { transaction_type: type, transaction_amount: amount } = transaction;
  return (
    <HistoryRow
      transaction={transaction}
      icon={<TransactionItemIcon transaction={transaction} width={24} height={24} />}
      title={
        <EarnTransactionTypeNameText
          {...titleLook}
          type={type}
          currencyGroup={amount.currency}
          {...createTestProps('lbl-earn-claimed')}
        />
      }
      amount={<Amount transaction={transaction} valueKey="total_amount" testID="lbl-total-earn-claimed" />}
      status={<TransactionItemStatusText transaction={transaction} {...createTestProps('lbl-claimed-at')} />}
    />
  );
}

/**
 * An unstake that is still pending shows the time left where other staking rows, and unstakes in
 * any other status, show the worth. The countdown runs a query of its own for its transaction, so
 * only pending unstakes cause one.
 */
function StakingTransactionItem({ transaction }: Props) {
  const { transaction_type: type, transaction_amount: amount, status } = transaction;
  return (
    <HistoryRow
      transaction={transaction}
      icon={<TransactionItemIcon transaction={transaction} width={24} height={24} />}
      title={
        <StakingTransactionTypeNameText
          {...titleLook}
          type={type}
          currency={amount.currency}
          {...createTestProps('lbl-staking')}
        />
      }
      amount={<Amount transaction={transaction} valueKey="total_amount" testID="lbl-staking-amount-coin" />}
      status={<TransactionItemStatusText transaction={transaction} {...createTestProps('lbl-staking-at')} />}
      detail={
        type === 'unstake' && status === 'pending' ? (
          <UnstakeCountdownText transactionId={transaction.transaction_id} />
        ) : (
          <Worth transaction={transaction} valueKey="total_amount" testID="lbl-staking-amount-coin-idr" />
        )
      }
    />
  );
}

/**
 * Title keys by kind of order, then by direction: a limit order that sells reads
 * trades.trading_limit_order.SELL and gets 'history.limit_sell.entry'. The outer keys must match
 * the values of kind below, the inner ones the directions.
 */
const trades = {
  trading: { BUY: 'wallet.history.instant_buy.entry', SELL: 'wallet.history.instant_sell.entry' },
  trading_limit_order: { BUY: 'history.limit_buy.entry', SELL: 'history.limit_sell.entry' },
};

/**
 * Shows both sides of a trade: the PAYOUT side as the amount and the PAY side, smaller and without
 * a sign, beneath it. HistoryRow also passes PAYOUT on to the detail screen.
 */
function TradingTransactionItem({ transaction }: Props) {
  const { t } = useTranslation();
  const direction = getTransactionTradingDirection(transaction);
  // Without a direction there is no title to choose from trades, so the row is left out.
  if (!direction) return null;
  // Only two types lead to this component, so whatever is not 'trading' is a limit order. A
  // further type mapped to it would be titled as one too, unless it gets its own case here.
  const kind = transaction.transaction_type === 'trading' ? 'trading' : 'trading_limit_order';
  const testID = direction === 'BUY' ? 'lbl-purchase' : 'lbl-sale';
  // False unless the trade failed, so a note in any other status is passed over and the PAY amount
  // stays. A failed trade without a note shows that amount as well.
  const note = transaction.status === 'failed' && getStatusNote(transaction);
  return (
    <HistoryRow
      transaction={transaction}
      tradingType="PAYOUT"
      icon={<TransactionItemIcon transaction={transaction} width={24} height={24} showWalletLogo />}
      title={
        <Text {...titleLook} {...createTestProps(testID)}>
          {t(trades[kind][direction], { currency: getTradedCurrencyGroup(transaction) })}
        </Text>
      }
      amount={
        <TransactionItemValueTextV2
          enableObfuscation
          transaction={transaction}
          tradingType="PAYOUT"
          {...createTestProps(`${testID}-amount-coin`)}
        />
      }
      status={<TransactionItemStatusText transaction={transaction} {...createTestProps(`${testID}-at`)} />}
      detail={
        note ? (
          <TransactionStatusDetailText>{t(note)}</TransactionStatusDetailText>
        ) : (
          <TransactionItemValueTextV2
            enableObfuscation
            transaction={transaction}
            tradingType="PAY"
            isShowSign={false}
            variant="label12"
            color="inkTertiary"
            {...createTestProps(`${testID}-amount-coin-idr`)}
          />
        )
      }
    />
  );
}

/**
 * The date goes over in whole seconds, while Date.parse gives milliseconds: 1700000000999 becomes
 * 1700000000. A missing or empty total is passed as '0'.
 */
const ReferralV2TransactionItem = ({ transaction }: Props) => (
  <ReferralV2CommissionHistoryItem
    type="claimed"
    isMainWallet
    amount={transaction.transaction_amount.total_amount || '0'}
    date={Math.floor(Date.parse(transaction.created_at) / 1000)}
    claimed={transaction}
  />
);

/**
 * Being Partial, the table compiles with types left out, and those records then show nothing. A
 * new type appears in the history only once it has an entry here.
 */
const rows: Partial<Record<TransactionType, ComponentType<Props>>> = {
  send: BasicTransactionItem,
  receive: BasicTransactionItem,
  deposit: BasicTransactionItem,
  withdraw: BasicTransactionItem,
  send_campaign_reward: BasicTransactionItem,
  receive_campaign_reward: BasicTransactionItem,
  send_pro: BasicTransactionItem,
  receive_pro: BasicTransactionItem,
  send_perps: BasicTransactionItem,
  receive_perps: BasicTransactionItem,
  reward: BasicTransactionItem,
  send_adjustment: BasicTransactionItem,
  receive_adjustment: BasicTransactionItem,
  earn_deposit: EarnTransactionItem,
  earn_withdraw: EarnTransactionItem,
  locked_earn_deposit: EarnTransactionItem,
  locked_earn_disburse: EarnTransactionItem,
  locked_earn_interest: EarnTransactionItem,
  stake: StakingTransactionItem,
  unstake: StakingTransactionItem,
  staking_interest: StakingTransactionItem,
  trading: TradingTransactionItem,
  trading_limit_order: TradingTransactionItem,
  referral_commission: ReferralV2TransactionItem,
};

/**
 * The valueKey names which of the record's amounts is shown, so the amount and its worth in one
 * row should be given the same key.
 */
type AmountProps = Props & { valueKey: TransactionAmountKey; testID: string };

const Amount = (props: AmountProps) => <TransactionItemValueTextV2 enableObfuscation variant="label14" {...props} />;

const Worth = (props: AmountProps) => (
  <TransactionItemExchangeText
    enableObfuscation
    isSignShown={false}
    variant="label12"
    fontFamily="Inter-SemiBold"
    numberOfLines={1}
    {...props}
  />
);

/**
 * A status note wins over the worth, whatever the status is. The valueKey and testID matter only
 * when there is no note, since the note's text uses neither.
 */
function StatusDetailText(props: AmountProps) {
  const { t } = useTranslation();
  const note = getStatusNote(props.transaction);
  return note ? (
    <TransactionStatusDetailText numberOfLines={1}>{t(note)}</TransactionStatusDetailText>
  ) : (
    <Worth {...props} />
  );
}

/*
 * Turns one record into text elements: what moved, what that was worth in rupiah, and how it
 * stands. The numbers come from `trades/amounts`, the sign and colour of the moved amount from
 * `rules`, and the texts here put them together. `tradingType` picks the side of a trade; without
 * it a trade shows its paid side, unsigned. Amount, worth and status render null when there is
 * nothing to tell.
 */
import dayjs from 'dayjs';
import { BalanceText, FormattedBalanceText } from 'modules/coins/public';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import type { ColorToken } from 'packages/tessel-ui/theme/theme';
import { formatNumber } from 'packages/utils';
import { getTransactionSign, getTransactionTextColor } from './rules';
import { getAmountNumber, getExchangeValue, getTransactionMeta } from './trades/amounts';
import type { TradingType, TransactionAmountKey, TransactionRecord, TransactionStatus } from './types';

type AmountProps = Omit<TextProps, 'children'> & {
  transaction: TransactionRecord;
  /** In lists: bullets while the customer hides balances. */
  enableObfuscation?: boolean;
  /** Which side of a trade. */
  tradingType?: TradingType;
  /**
   * For a reward `total_amount` is read, whichever key is given.
   */
  valueKey?: TransactionAmountKey;
};

/** What has moved: "+ BTC 0,5". */
export function TransactionItemValueTextV2({
  transaction,
  tradingType,
  valueKey = 'total_amount',
  isShowSign = true,
  isShowCurrencyGroup = true,
  isDynamicFontSize = false,
  ...props
}: AmountProps & {
  isShowSign?: boolean;
  isShowCurrencyGroup?: boolean;
  /** Writes the amount out, however long it is. */
  isDynamicFontSize?: boolean;
}) {
  // Undefined for a fee of "0", unless the record is a reward, and then nothing is rendered. A
  // total of zero still shows.
  const amount = getAmountNumber(transaction, valueKey, tradingType)?.toFixed();
  if (amount === undefined) return null;
  const { currency, currencySymbol } = getTransactionMeta(transaction, tradingType);
  const isRupiah = currency === 'IDR';
  const sign = isShowSign ? getTransactionSign(transaction, tradingType) : '';
  // Empty parts are dropped before joining, so "+" and "BTC" give "+ BTC", and a hidden sign
  // leaves no stray space.
  const prefix = [sign, isShowCurrencyGroup && currencySymbol].filter(Boolean).join(' ');
  // Taken from the record and not from the shown sign, so an incoming amount stays green with
  // `isShowSign` off.
  const color = getTransactionTextColor(transaction, tradingType);
  if (isDynamicFontSize) {
    // With no sign and no symbol the prefix is empty; the trim removes the space that would then
    // lead.
    const text = `${prefix} ${formatNumber(amount, isRupiah ? 0 : K_MAX_DP_WALLET)}`.trim();
    return (
      <BalanceText color={color} {...props}>
        {text}
      </BalanceText>
    );
  }
  // Callers may override font and colour, which stand before the spread, but not prefix, type or
  // value, which stand after it.
  return (
    <FormattedBalanceText
      fontFamily="Inter-SemiBold"
      color={color}
      {...props}
      prefix={prefix}
      type={isRupiah ? 'IDR' : 'crypto'}
      value={amount}
    />
  );
}

/**
 * Each sign carries its own space because it is glued straight to the value. Types not listed,
 * trades included, show their worth unsigned.
 */
const exchangeSigns: Partial<Record<string, string>> = { receive: '+ ', deposit: '+ ', withdraw: '- ', send: '- ' };

/** What that was worth in rupiah; nothing for rupiah themselves. */
export function TransactionItemExchangeText({
  transaction,
  tradingType,
  valueKey = 'total_amount',
  isSignShown = true,
  ...props
}: AmountProps & { isSignShown?: boolean }) {
  const value = getExchangeValue(transaction, valueKey, tradingType);
  // Has to come before the concatenation below, which would print the word "null".
  if (value === null) return null;
  const { status, transaction_type: type } = transaction;
  const hasSign = isSignShown && status !== 'failed' && status !== 'rejected';
  // The fallback to an empty string keeps "false" or "undefined" from being printed before the
  // value.
  return (
    <BalanceText variant="label14" color="inkTertiary" {...props}>
      {((hasSign && exchangeSigns[type]) || '') + value}
    </BalanceText>
  );
}

/** A note beside a record, such as that nothing was taken off. */
export const TransactionStatusDetailText = (props: TextProps) => (
  <Box height={16} px="xxxs" justifyContent="center" alignSelf="flex-start" borderRadius="xxs" bg="canvasSecondary">
    <Text variant="label10" fontFamily="Inter-SemiBold" color="inkTertiary" textAlign="center" {...props} />
  </Box>
);

/**
 * The texts are translation keys. An entry without a pill is drawn as plain text, and a status
 * without an entry, such as one newer than the app, shows nothing.
 */
const statusTexts: Partial<Record<TransactionStatus, { text: string; pill?: ColorToken }>> = {
  success: { text: 'history.status.success', pill: 'subduedProduct' },
  inprocess: { text: 'history.status.in_progress' },
  pending: { text: 'history.status.in_progress', pill: 'subduedWarning' },
  under_review: { text: 'transaction.send.reviewed', pill: 'subduedWarning' },
  failed: { text: 'history.status.failed', pill: 'subduedDanger' },
  canceled: { text: 'transaction.unstake.cancelled_without_time', pill: 'subduedDanger' },
  frozen: { text: 'history.send.detained', pill: 'subduedDanger' },
  reversed: { text: 'history.status.reversed', pill: 'subduedDanger' },
};

/** How a movement stands. One that went well needs no word for it in a list: there its time is shown. */
export function TransactionItemStatusText({
  transaction: { status, created_at },
  isSuccessStatusShown = false,
  ...props
}: Omit<TextProps, 'children'> & { transaction: TransactionRecord; isSuccessStatusShown?: boolean }) {
  // Stands above the early returns because React needs the same hooks on every render.
  const { t } = useTranslation();
  if (status === 'success' && !isSuccessStatusShown) {
    return (
      <Text variant="label12" color="inkSecondary" {...props}>
        {dayjs(created_at).format('HH:mm')}
      </Text>
    );
  }
  // The empty object lets an unknown status be destructured without throwing.
  const { text, pill } = statusTexts[status] ?? {};
  if (!text) return null;
  if (!pill) {
    return (
      <Text variant="label12" color="inkSecondary" {...props}>
        {t(text)}
      </Text>
    );
  }
  // The caller's props reach the text inside, not the box that draws the pill.
  return (
    <Box alignSelf="flex-start" px="xxxs" py={2} borderRadius="xs" overflow="hidden" bg={pill}>
      <Text variant="label12" fontFamily="Inter-SemiBold" {...props}>
        {t(text)}
      </Text>
    </Box>
  );
}

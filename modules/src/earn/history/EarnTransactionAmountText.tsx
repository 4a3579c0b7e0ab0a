/*
 * Writes the amount of an earn transaction with its currency in capitals, and derives both colour
 * and sign from one condition.
 */
import { Text } from 'packages/tessel-ui';
import type { TextProps } from 'packages/tessel-ui/Text';
import { bn } from 'packages/utils/bn';
import type { EarnTransaction } from '../api';

type Props = Omit<TextProps, 'children'> & { earnTransaction: EarnTransaction };

/** Interest that has been paid carries its sign; other movements only change places. */
export function EarnTransactionAmountText({ earnTransaction, ...props }: Props) {
  const { type, status, currency, amount } = earnTransaction;
  // Both parts are needed: interest that is pending or failed stays unsigned in the primary
  // colour, as does a locked_earn_interest movement. A paid 0.001 in btc reads '+ BTC 0.001'.
  const isGain = type === 'earn_interest' && status === 'success';
  // The caller's properties are spread last, so a colour or width given from outside replaces the
  // one chosen here.
  return (
    <Text
      color={isGain ? 'inkSuccess' : 'inkPrimary'}
      numberOfLines={1}
      adjustsFontSizeToFit
      maxWidth="100%"
      {...props}
    >
      {`${isGain ? '+ ' : ''}${currency.toUpperCase()} ${bn(amount).toFormat()}`}
    </Text>
  );
}

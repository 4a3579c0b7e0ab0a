import { useTranslation } from 'packages/i18n';
import { formatCryptoAmount, formatIDRAmount } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import { BalanceText, type BalanceTextProps } from './BalanceText';

type Props = BalanceTextProps & {
  /** Decimal text in whole units; undefined while it is not known. */
  value: string | undefined;
  /** Chooses how large and small amounts are shortened. */
  type?: 'crypto' | 'IDR';
  /** A code or "Rp". */
  prefix?: string;
};

/** An amount in its currency, as short as its size allows. */
export function FormattedBalanceText({ value, type = 'crypto', prefix = '', isError = false, ...props }: Props) {
  const { i18n } = useTranslation();
  const amount = readDecimalText(value)?.toFixed();
  const number = amount && (type === 'crypto' ? formatCryptoAmount(amount, i18n.language) : formatIDRAmount(amount));
  return (
    // What cannot be read as a number will not come either.
    <BalanceText {...props} isError={isError || value !== undefined}>
      {number && [prefix, number].join(' ').trim()}
    </BalanceText>
  );
}

/*
 * Shows what is held of one currency, and a zero to a guest. For a customer the raw amount goes to
 * FormattedBalanceText, unless isDynamicFontSize is set; then, as for a guest, the text is put
 * together here for BalanceText.
 */
import { useAuth } from 'packages/auth/useAuth';
import { K_MAX_DP_WALLET } from 'packages/config/constants';
import { hasNoAnswer } from 'packages/network';
import { formatNumber } from 'packages/utils/formatAmount';
import { useQueryWalletBalanceValue } from '../balances/queries';
import { BalanceText, type BalanceTextProps } from './BalanceText';
import { FormattedBalanceText } from './FormattedBalanceText';

type Props = Omit<BalanceTextProps, 'isError'> & {
  currencyGroup: string;
  /** Writes the amount out, however long it is. */
  isDynamicFontSize?: boolean;
};

/** What the customer holds of a currency. */
export function WalletBalanceValueText({ currencyGroup, isDynamicFontSize = false, ...props }: Props) {
  const { isLoggedIn } = useAuth();
  const holding = useQueryWalletBalanceValue({ currencyGroup });
  const { data } = holding;
  const isError = hasNoAnswer(holding);
  const isRupiah = currencyGroup === 'IDR';
  if (isLoggedIn && !isDynamicFontSize) {
    // Rupiah has the prefix "Rp" here, while the path below writes the code: 5000 reads "IDR
    // 5.000".
    const prefix = isRupiah ? 'Rp' : currencyGroup;
    return <FormattedBalanceText enableObfuscation {...props} value={data?.amount} isError={isError} prefix={prefix} />;
  }
  // A guest's '0' is a string and so truthy, and gets its currency in front. An amount not yet
  // known stays undefined, so no bare code is shown.
  const amount = isLoggedIn ? data && formatNumber(data.amount, isRupiah ? 0 : K_MAX_DP_WALLET) : '0';
  return (
    <BalanceText enableObfuscation={isLoggedIn} {...props} isError={isError}>
      {amount && `${currencyGroup} ${amount}`}
    </BalanceText>
  );
}

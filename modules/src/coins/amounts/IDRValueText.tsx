import { hasNoAnswer } from 'packages/network';
import { readDecimalText } from 'packages/utils/readAmount';
import { useQueryMarketTickers } from '../balances/tickers';
import { BalanceText, type BalanceTextProps } from './BalanceText';
import { FormattedBalanceText } from './FormattedBalanceText';
import { formatRupiah } from './formats';

type Props = BalanceTextProps & {
  /** Decimal text in whole units. */
  amount?: string;
  currency: string;
};

/** What an amount is worth in rupiah. A coin that the exchange names no price for is worth nothing there. */
function useIDRValue({ amount, currency }: Props, enableRefetch: boolean) {
  const isShown = Boolean(amount) && currency !== 'IDR';
  const tickers = useQueryMarketTickers({ currencyGroup: currency, enabled: isShown, enableRefetch });
  const price = tickers.data && (tickers.data[0]?.latestPrice ?? 0);
  const value = price === undefined ? undefined : readDecimalText(amount)?.times(price);
  return { isShown, value, isError: hasNoAnswer(tickers) };
}

/**
 * The rupiah value of an amount at the price of the moment; nothing for rupiah and without an amount. It stands below the
 * amount itself, which says enough when no price can be had.
 */
export function StaticIDRValueText({ amount, currency, sign = '', ...props }: Props & { sign?: string }) {
  const { isShown, value, isError } = useIDRValue({ amount, currency }, false);
  return isShown && !isError ? (
    <FormattedBalanceText variant="label14" {...props} value={value?.toFixed()} prefix={`${sign}Rp`} type="IDR" />
  ) : null;
}

/** As `StaticIDRValueText`, in whole rupiah and moving with the price. */
export function RealtimeIDRValueText({
  amount,
  currency,
  renderString = asItIs,
  ...props
}: Props & { renderString?: (text: string) => string }) {
  const { isShown, value, isError } = useIDRValue({ amount, currency }, true);
  return isShown ? (
    <BalanceText {...props} isError={isError}>
      {value && renderString(formatRupiah(value))}
    </BalanceText>
  ) : null;
}

const asItIs = (text: string) => text;

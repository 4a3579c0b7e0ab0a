import { formatRupiah } from 'modules/coins/public';
import type { ChartPoint } from 'modules/shared/charts/ChartPoint';
import type { QueryState } from 'packages/network';
import type { Decimal } from 'packages/utils/bn';
import { readDecimalText } from 'packages/utils/readAmount';
import { useMemo } from 'react';
import type { AccountValuePoint } from './api';

/** A point with its amount as text, for whatever is counted from it. */
export type ValuePoint = ChartPoint & { value: string };

/** In whole rupiah, as the total is: half a rupiah less is no loss. Nothing where the amount is no number. */
function pointOf(date: number, amount: string | undefined): ValuePoint[] {
  const value = readDecimalText(amount)?.dp(0);
  return value ? [{ date, value: value.toFixed(), y: value.toNumber(), marker: formatRupiah(value) }] : [];
}

/**
 * What somebody's belongings were worth, oldest first, up to the present total. Without a past there is no point at all. A
 * poll that brings the same total leaves the points alone, or each would draw the chart anew.
 */
export function useValueSeries(
  records: AccountValuePoint[] | undefined,
  { data: total }: QueryState<Decimal>,
): ValuePoint[] {
  const past = useMemo(
    () =>
      (records ?? [])
        .flatMap(({ at, balance_idr }) => pointOf(Date.parse(at), balance_idr))
        .filter(({ date }) => !Number.isNaN(date))
        .sort((one, other) => one.date - other.date),
    [records],
  );
  const present = total?.toFixed();
  const now = useMemo(() => pointOf(Date.now(), present), [present]);
  return useMemo(() => (past.length ? [...past, ...now] : past), [past, now]);
}

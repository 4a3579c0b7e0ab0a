/*
 * Formats prices and quantities by the tick sizes of the instruments in the futures store. Both
 * functions stay the same until those instruments change.
 */
import { bn, type Decimal } from 'packages/utils/bn';
import { useMemo } from 'react';
import { countDecimals } from '../formats/numbers';
import { usePerpsStore } from '../stores/usePerpsStore';

type Amount = string | number | Decimal;

/** Writes prices and amounts with as many decimals as their futures market has. */
export function usePerpsFormatter() {
  const instruments = usePerpsStore(({ instrument }) => instrument.instruments);
  return useMemo(() => {
    const formatBy =
      (step: 'price_tick_size' | 'quantity_tick_size') =>
      (symbol: string, value: Amount, fewest?: number): string => {
        const instrument = instruments?.get(symbol);
        // The market's decimals win unless fewest is higher: 1 and 2 give 2. For an unknown market
        // fewest decides alone, and without it the value keeps its own decimals.
        const decimals = instrument ? Math.max(countDecimals(instrument[step] ?? ''), fewest ?? 0) : fewest;
        return decimals === undefined ? bn(value).toFormat() : bn(value).toFormat(decimals);
      };
    return { formatPrice: formatBy('price_tick_size'), formatQuantity: formatBy('quantity_tick_size') };
  }, [instruments]);
}

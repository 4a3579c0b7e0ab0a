import {
  countDecimals,
  formatSettlementAsset,
  formatUnderlyingAsset,
  usePerpsInstrument,
  useProStore,
} from 'modules/pro/core/public';
import { kindOfMarket } from './kindOfMarket';
import { assetsOf } from './useTradeSymbols';

type MarketFacts = {
  /** What changes hands, and what it is paid with. */
  base: string;
  quote: string;
  /** Unknown until the market's rules have come. */
  priceDecimals: number | undefined;
  amountDecimals: number | undefined;
};

/** How prices and amounts of a market are written, spot or futures. */
export function useMarketFacts(symbol: string): MarketFacts {
  const rules = useProStore(({ reference }) => reference.symbols?.get(symbol));
  const contract = usePerpsInstrument(symbol);
  const decimalsOf = (step: string | undefined) => (step === undefined ? undefined : countDecimals(step));
  if (kindOfMarket(symbol) === 'futures') {
    return {
      base: formatUnderlyingAsset(symbol, contract.underlying_asset),
      quote: formatSettlementAsset(contract.settlement_asset),
      priceDecimals: decimalsOf(contract.price_tick_size),
      amountDecimals: decimalsOf(contract.quantity_tick_size),
    };
  }
  return {
    ...assetsOf(symbol),
    priceDecimals: rules?.priceTickSize.dp() ?? undefined,
    amountDecimals: rules?.quantityTickSize.dp() ?? undefined,
  };
}

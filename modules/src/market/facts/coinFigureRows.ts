import { formatCryptoAmount } from 'packages/utils/formatAmount';
import { readDecimalText } from 'packages/utils/readAmount';
import type { CoinFigures } from './api';

type CoinFigureRow = {
  label: string;
  figure: keyof CoinFigures;
  /** Counted in the coin, not in rupiah. */
  isInUnits?: boolean;
  isOptional?: boolean;
};

export const coinFigureRows: CoinFigureRow[] = [
  { label: 'trading.metric.market_cap', figure: 'marketCap' },
  { label: 'trading.metric.diluted_valuation', figure: 'fullyDilutedValuation' },
  { label: 'trading.metric.circulating_supply', figure: 'circulatingSupply', isInUnits: true },
  { label: 'trading.metric.max_supply', figure: 'maxSupply', isInUnits: true },
  { label: 'trading.metric.trading_volume', figure: 'tradingVolume24h' },
  // Only coins that people lend or lock have it.
  { label: 'trading.metric.total_value_lock', figure: 'totalValueLock', isOptional: true },
];

/** A large figure in words; nothing for one that nobody knows, which the exchange tells as 0. */
export const figureText = (figures: CoinFigures, { figure }: CoinFigureRow, language: string): string | undefined =>
  readDecimalText(figures[figure])?.gt(0) ? formatCryptoAmount(String(figures[figure]), language) : undefined;

import { K_PERPS_PERP_SUFFIX } from 'modules/pro/core/public';

/** "BTC-IDR" is traded itself, "BTCUSDT-PERP" is a contract on its price. */
export const kindOfMarket = (symbol: string): 'spot' | 'futures' =>
  symbol.endsWith(`-${K_PERPS_PERP_SUFFIX}`) ? 'futures' : 'spot';

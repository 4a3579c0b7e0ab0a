import { bn, type Decimal } from 'packages/utils/bn';
import { abbreviatedNumber } from '../formats/numbers';
import { K_DEFAULT_PERCENTAGE_DP, K_PERPS_SETTLEMENT_ASSET_FALLBACK, K_PERPS_VOLUME_THRESHOLD } from './constants';

type Amount = string | number | Decimal;

export const formatPerpsVolume = (volume: Amount): string =>
  bn(volume).lt(K_PERPS_VOLUME_THRESHOLD) ? bn(volume).toFormat() : abbreviatedNumber(volume, 2);

/** What was traded, in the asset that futures are paid in. */
export const calculateSettlementVolume = (volume: Amount, price: Amount): Decimal => bn(volume).times(price);

/** "BTC" for "BTCUSDT-PERP", where the market doesn't name it itself. */
export const formatUnderlyingAsset = (symbol: string, underlyingAsset?: string): string =>
  underlyingAsset || symbol.split('-')[0]!.replaceAll('USDT', '');

export const formatSettlementAsset = (settlementAsset?: string): string =>
  settlementAsset || K_PERPS_SETTLEMENT_ASSET_FALLBACK;

/** Profit or loss in percent of the margin that keeps the position open. */
export const getPnlPercentage = (position: { maintenanceMargin: Decimal; unrealizedPnL: Decimal }): Decimal =>
  position.maintenanceMargin.isZero()
    ? bn(0)
    : position.unrealizedPnL.div(position.maintenanceMargin).times(100).dp(K_DEFAULT_PERCENTAGE_DP, bn.ROUND_UP);

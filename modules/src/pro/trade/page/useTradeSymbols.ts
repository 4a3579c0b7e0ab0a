import { useProStore } from 'modules/pro/core/public';
import { FeatureFlagStatus, ProProductFeatureControl, useFeatureControl } from 'packages/navigation/featureControl';
import { K_TRADE_DEFAULT_SYMBOLS } from '../constants';

/** "BTC-IDR" in its two parts. */
export function assetsOf(symbol: string): { base: string; quote: string } {
  const [base = '', quote = ''] = symbol.split('-');
  return { base, quote };
}

/**
 * The market to trade on, and whether that is possible; without a wish the first of the usual ones that is open. Links say
 * anything: what is no market of ours has no status.
 */
export function useTradeSymbols(wanted = ''): { symbol: string; status?: FeatureFlagStatus; isUnknown: boolean } {
  const { status: exchange, getFeatureStatus } = useFeatureControl();
  const statusOf = (symbol: string) =>
    getFeatureStatus(ProProductFeatureControl.TRADE, { token: assetsOf(symbol).base });
  const usual = () =>
    exchange === undefined
      ? K_TRADE_DEFAULT_SYMBOLS[0]!
      : (K_TRADE_DEFAULT_SYMBOLS.find((symbol) => statusOf(symbol) === FeatureFlagStatus.LIVE) ??
        K_TRADE_DEFAULT_SYMBOLS.at(-1)!);
  const symbol = wanted.toUpperCase() || usual();
  const isUnknown = useProStore(
    ({ reference }) => reference.symbols !== null && !reference.availableSymbols.includes(symbol),
  );
  return { symbol, status: statusOf(symbol), isUnknown };
}

/*
 * Checks which market `usePerpsMarket` settles on, and with which status, as the list of
 * instruments in the shared store changes. The hooks are rendered once, and `tell` then replaces
 * what they read.
 */
import { act, renderHook } from '@testing-library/react';
import { type PerpsInstrument, usePerpsStore } from 'modules/pro/core/public';
import { FeatureFlagStatus } from 'packages/navigation/featureControl';
import { usePerpsMarket } from './usePerpsMarket';

const { LIVE, MAINTENANCE, OFF } = FeatureFlagStatus;
const tell = (markets: Record<string, FeatureFlagStatus>) =>
  act(() =>
    usePerpsStore
      .getState()
      .instrument.setInstruments(
        Object.entries(markets).map(([coin, status]) => ({ symbol: `${coin}USDT-PERP`, status }) as PerpsInstrument),
      ),
  );

test('no market counts as off before the exchange has told which there are', () => {
  // No symbol, one in lower case, and one that is never listed.
  const { result } = renderHook(() => ['', 'ethusdt-perp', 'GONE-PERP'].map(usePerpsMarket));
  const markets = () => result.current.map(({ symbol, status }) => `${symbol} ${status}`);
  expect(markets()).toEqual(['BTCUSDT-PERP undefined', 'ETHUSDT-PERP undefined', 'GONE-PERP undefined']);
  tell({ BTC: MAINTENANCE, ETH: LIVE, SOL: LIVE });
  // Without a symbol the hook leaves BTC, which is in maintenance, for a live market. A symbol
  // that was asked for is kept, and is off if the list lacks it.
  expect(markets()).toEqual([`ETHUSDT-PERP ${LIVE}`, `ETHUSDT-PERP ${LIVE}`, `GONE-PERP ${OFF}`]);
  tell({ BTC: OFF, ETH: OFF, SOL: MAINTENANCE });
  // With nothing live, maintenance comes before off, so no symbol now leads to SOL, while ETH
  // stays because it was named.
  expect(markets()).toEqual([`SOLUSDT-PERP ${MAINTENANCE}`, `ETHUSDT-PERP ${OFF}`, `GONE-PERP ${OFF}`]);
});

/*
 * Runs the hook against the real stores and fills them one after another. The steps build on each
 * other, since the stores keep what earlier steps wrote, so their order matters.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import { type ProMarketTicker, usePerpsStore, useProStore } from 'modules/pro/core/public';
import { bn } from 'packages/utils/bn';
import type { ReactNode } from 'react';
import { useProTotalAssetValue } from './useProTotalAssetValue';

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
);

test('the total is spot and futures together, and nothing until both are known', () => {
  const { result } = renderHook(useProTotalAssetValue, { wrapper });
  const total = () => result.current.data?.toFixed();
  // The cast allows a wallet entry with just the fields that the total needs.
  const margins = (wallet_balance: string, unrealized_pnl: string) =>
    usePerpsStore.getState().wallet.setPerpsWallet([{ asset: 'USDT', wallet_balance, unrealized_pnl } as never]);
  expect(total()).toBeUndefined();

  const spot = bn(1_000_000);
  act(() => useProStore.getState().walletValue.setWalletValue({ totalWalletValue: spot, availableWalletValue: spot }));
  // Spot is known, but the futures wallet hasn't loaded yet.
  expect(total()).toBeUndefined();
  act(() => margins('0', '0'));
  expect(total()).toBe('1000000');

  // Unlike the zero before it, this amount needs a USDT price.
  act(() => margins('10', '-2'));
  expect(total()).toBeUndefined();
  // (10 − 2) × 16,000 = 128,000, on top of the 1,000,000 in spot.
  act(() => useProStore.getState().market.setMarket([{ symbol: 'USDT-IDR', price: 16_000 } as ProMarketTicker]));
  expect(total()).toBe('1128000');
});

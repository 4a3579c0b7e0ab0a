/*
 * Checks that the slippage hook remembers one choice for EVM and another for Solana, and that the
 * limits of usable, narrow and wide hold at their edges. The steps of the first test build on each
 * other through the shared key-value store: `choose` writes there, a rerender with the other chain
 * reads it back, and forgetting the customer must remove both keys.
 */
import { act, renderHook } from '@testing-library/react';
import { ChainType } from 'modules/web3-wallet/core/public';
import { K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE, K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE_SOLANA } from 'packages/config/constants';
import { defaultKVStore, forgetCustomer } from 'packages/storage';
import { isUsableSlippage, readSlippage, useSlippage } from './useSlippage';

// The figure differs from the hook's own fallback of 3, so a 2 in the result can only come from
// the experiment.
jest.mock('packages/experiments', () => ({ useQueryExperiment: () => ({ data: { payload: { auto: '2' } } }) }));

const { evm, solana } = ChainType;
const manual = (slippage: string) => ({ slippage, isManualSlippage: true });

test('the last slippage of each kind of chain comes back, for the same customer only', async () => {
  const { result, rerender } = renderHook((chain: string) => useSlippage(chain), { initialProps: evm as string });
  expect(result.current).toMatchObject(manual('0.5'));
  act(() => result.current.choose(manual('1')));
  rerender(solana);
  // No type is stored for Solana yet, so the choice is not manual and the experiment's 2 wins over
  // the 1 just chosen on EVM.
  expect(result.current).toMatchObject({ slippage: '2', isManualSlippage: false });
  act(() => result.current.choose(manual('4')));
  rerender(evm);
  expect(result.current).toMatchObject(manual('1'));
  rerender(solana);
  expect(result.current).toMatchObject(manual('4'));
  await forgetCustomer();
  for (const key of [K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE, K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE_SOLANA]) {
    expect(defaultKVStore.getString(key)).toBeUndefined();
  }
});

test('nobody swaps for nothing, and what is narrow or wide is said', () => {
  expect(['', '0', '0.01', '99.99', '100'].map(isUsableSlippage)).toEqual([false, false, true, true, false]);
  expect(['0.1', '0.11', '4.99', '5'].map(readSlippage)).toEqual(['narrow', undefined, undefined, 'wide']);
});

/*
 * Reads price documents through the hook, whose path changes between renders, and through the
 * single read.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { ConfigInit } from 'packages/config';
import { getDocumentOnce } from './documents';
import { useDocumentData } from './useDocumentData';

// Has to run before the tests, since the first document followed takes its settings from the
// active configuration.
ConfigInit();

test('a price is never shown for another coin, and an unknown coin is no endless wait', async () => {
  const { result, rerender } = renderHook(({ path }: { path: string | false }) => useDocumentData(path), {
    initialProps: { path: 'price-estimations/BTC-IDR' as string | false },
  });
  expect(result.current).toEqual([undefined, true, undefined]);
  await waitFor(() =>
    expect(result.current).toEqual([{ buyPrice: expect.any(Number), sellPrice: expect.any(Number) }, false, undefined]),
  );
  rerender({ path: 'price-estimations/NONE-IDR' });
  // The state still holds the BTC-IDR price here, but under another path, so the hook gives
  // nothing and loads again.
  expect(result.current).toEqual([undefined, true, undefined]);
  await waitFor(() => expect(result.current).toEqual([undefined, false, undefined]));
  rerender({ path: false });
  // Without a path there is nothing to wait for.
  expect(result.current).toEqual([undefined, false, undefined]);
});

test('a price can be read once', async () => {
  const price = await getDocumentOnce('price-estimations', 'BTC-IDR');
  expect(price).toEqual({ buyPrice: expect.any(Number), sellPrice: expect.any(Number) });
});

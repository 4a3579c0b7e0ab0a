/*
 * Checks that usePaginated keeps its place when the same entries come in another order, and starts
 * over when the entries themselves differ.
 */
import { act, renderHook } from '@testing-library/react';
import { usePaginated } from './usePaginated';

/**
 * More than two pages of 20, so the 40 after one more page aren't simply the whole list.
 */
const tokens = Array.from({ length: 45 }, (_, place) => `token ${place}`);
const keyOf = (token: string) => token;

test('new prices, and the order that they bring, leave a list as far as it was shown', () => {
  const { result, rerender } = renderHook(({ all }) => usePaginated(all, keyOf), { initialProps: { all: tokens } });
  expect(result.current.data).toHaveLength(20);
  act(() => void result.current.fetchNextPage());
  rerender({ all: tokens.toReversed() });
  expect(result.current.data).toHaveLength(40);
  // One entry fewer is another list, and the count falls from 40 back to 20.
  rerender({ all: tokens.slice(1) });
  expect(result.current.data).toHaveLength(20);
});

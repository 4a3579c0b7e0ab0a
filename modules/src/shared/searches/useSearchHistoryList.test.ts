/*
 * Checks the order, the limit, the persistence and the clearing of the search history against the
 * real store module.
 */
import { act, renderHook } from '@testing-library/react';
import { defaultKVStore } from 'packages/storage';
import { useSearchHistoryList } from './useSearchHistoryList';

/**
 * Each call mounts the hook anew, so its first value comes from the store.
 */
const open = (storageKey = 'searches') => renderHook(() => useSearchHistoryList({ storageKey })).result;

test('the five latest searches stay on the device, each of them once', () => {
  const list = open();
  for (const code of ['BTC', 'ETH', 'SOL', 'BNB', 'XRP', 'ETH', 'ADA']) {
    act(() => list.current.addSearchHistory(code));
  }
  // The second ETH moves to the front instead of filling another place; ADA then pushes out BTC,
  // the oldest.
  expect(list.current.searchHistorySymbols).toEqual(['ADA', 'ETH', 'XRP', 'BNB', 'SOL']);
  expect(open().current.searchHistorySymbols).toEqual(['ADA', 'ETH', 'XRP', 'BNB', 'SOL']);
  expect(open('others').current.searchHistorySymbols).toEqual([]);

  act(() => list.current.clearHistory());
  expect(list.current.searchHistorySymbols).toEqual([]);
  expect(open().current.searchHistorySymbols).toEqual([]);

  // Unreadable JSON must count as an empty history, not throw.
  defaultKVStore.set('searches', '{"broken');
  expect(open().current.searchHistorySymbols).toEqual([]);
});

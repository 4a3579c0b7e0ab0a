import { K_DEFAULT_PAIR, K_PERPS_TRADE_TYPE_ALL } from 'modules/pro/core/public';
import { customerStore } from 'packages/storage';
import { useState } from 'react';
import { create } from 'zustand';
import { type HistoryWindow, lastWeek } from './window';

/** Stands for every side, status, asset or kind. */
export const K_HISTORY_FILTER_ALL = 'ALL';

const trades = () => ({ ...lastWeek(), pair: K_DEFAULT_PAIR, side: K_HISTORY_FILTER_ALL });
const orders = () => ({ ...trades(), status: K_HISTORY_FILTER_ALL });

const defaults = {
  orders,
  trades,
  perpsOrders: orders,
  perpsTrades: () => ({ ...trades(), kind: K_PERPS_TRADE_TYPE_ALL }),
  /** `asset` is a code. */
  sendReceive: () => ({
    ...lastWeek(),
    asset: K_HISTORY_FILTER_ALL,
    chainType: K_HISTORY_FILTER_ALL,
    status: K_HISTORY_FILTER_ALL,
  }),
  transfers: () => ({ ...lastWeek(), asset: K_HISTORY_FILTER_ALL, type: K_HISTORY_FILTER_ALL }),
};
type Name = keyof typeof defaults;
export type HistoryFilters = { [Key in Name]: HistoryWindow & ReturnType<(typeof defaults)[Key]> };

const names = Object.keys(defaults) as Name[];
const fresh = (wanted: Name[]) => Object.fromEntries(wanted.map((name) => [name, defaults[name]()]));

const useStore = customerStore(create(() => fresh(names) as HistoryFilters));

/** What a history of Pro shows; its page and the page that changes the filter share it. */
export const useHistoryFilter = <Key extends Name>(name: Key): HistoryFilters[Key] => useStore((state) => state[name]);

export const setHistoryFilter = <Key extends Name>(name: Key, change: Partial<HistoryFilters[Key]>): void =>
  useStore.setState((state) => ({ [name]: { ...state[name], ...change } }));

/** What "Reset" puts into the form of a filter. */
export const defaultHistoryFilter = <Key extends Name>(name: Key) => defaults[name]() as HistoryFilters[Key];

/** Widens a filter to everything within its days; undefined for one that leaves nothing out. */
export function widening(name: Name): (() => void) | undefined {
  const { startDate, endDate, timeRange, ...all } = defaults[name]();
  const own = useStore.getState()[name] as Record<string, unknown>;
  if (Object.entries(all).every(([field, value]) => own[field] === value)) return undefined;
  return () => setHistoryFilter(name, all);
}

/** Begins the filters of a page anew whenever that opens. */
export function useFreshHistoryFilters(...wanted: Name[]): void {
  useState(() => useStore.setState(fresh(wanted)));
}

import { defaultKVStore } from 'packages/storage';
import { useSyncExternalStore } from 'react';

/** Belongs to the device: one choice for every coin. */
const KEY = '_is_show_candle_stick';

const read = () => defaultKVStore.getString(KEY) === 'true';
const write = (isShown: boolean) => defaultKVStore.set(KEY, String(isShown));

/** Whether prices are drawn as candles, and the way to change that. */
export const useStateIsShowCandleStick = () => [useSyncExternalStore(defaultKVStore.subscribe, read), write] as const;

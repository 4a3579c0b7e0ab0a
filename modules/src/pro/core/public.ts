export { fetchConfigBuilder } from './fetchConfigBuilder';
export { usePerpsStore } from './stores/usePerpsStore';
export { useProStore } from './stores/useProStore';
export { useFetch } from './useFetch';

// Marks of the customer who is signed in, in the plain store.
export const K_STORAGE_FIRST_TRADE_KEY = 'K_STORAGE_FIRST_TRADE_KEY';
export const K_STORAGE_PERPS_FIRST_TRADE_KEY = 'K_STORAGE_PERPS_FIRST_TRADE_KEY';
export const K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN = 'K_STORAGE_PERPS_DEPOSIT_NUDGE_SHOWN';

import type {
  K_PERPS_WALLET_OPEN_ORDER_MODE,
  K_PERPS_WALLET_OPEN_POSITION_MODE,
  K_PERPS_WALLET_SPOT_MODE,
  K_WALLET_OVERVIEW_MODE,
} from 'modules/pro/core/public';
import { proEvent } from 'modules/pro/core/public';
import { useEffect, useEffectEvent } from 'react';

/** Which part of the wallet is wanted, by a link or by another page. */
export type ProWalletMode =
  | typeof K_WALLET_OVERVIEW_MODE
  | typeof K_PERPS_WALLET_SPOT_MODE
  | typeof K_PERPS_WALLET_OPEN_ORDER_MODE
  | typeof K_PERPS_WALLET_OPEN_POSITION_MODE;

/**
 * Calls `apply` with the mode that the page was opened with, with each new one, and whenever another page asks for one: to a
 * wallet that is open already the same parameters are no news.
 */
export function useWalletMode(mode: string | undefined, apply: (mode: string) => void): void {
  const onMode = useEffectEvent(apply);
  useEffect(() => {
    if (mode) onMode(mode);
  }, [mode]);
  useEffect(() => {
    const subscription = proEvent.subscribe(({ name }) => onMode(name));
    return subscription.unsubscribe;
  }, []);
}

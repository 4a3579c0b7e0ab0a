import { useNavigateByLink } from 'packages/navigation/links';
import { useEffect } from 'react';
import { linkingConfig } from './linking';

/** In browsers the navigation library follows the address bar alone, and a notification's link would open nothing. */
export function useIncomingAddresses(): void {
  const navigateByLink = useNavigateByLink();
  useEffect(() => linkingConfig.subscribe?.(navigateByLink), [navigateByLink]);
}

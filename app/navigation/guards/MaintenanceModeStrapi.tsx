import { useIsFocused } from '@react-navigation/native';
import { configRegistry } from 'packages/config';
import { navigationService } from 'packages/navigation/navigationService';
import { type ReactNode, useEffect, useRef } from 'react';
import { appMaintenanceStore, useAskForMaintenance } from './appMaintenance';

/** Sends the customer to the maintenance page, once for each visit of a screen, and only from the one in view. */
export function MaintenanceModeStrapi({ children }: { children: ReactNode }) {
  const isActive = appMaintenanceStore((state) => state.isActive);
  const isFocused = useIsFocused();
  const isSent = useRef(false);
  useAskForMaintenance();

  useEffect(() => {
    if (isSent.current || !isActive || !isFocused || configRegistry.isDebugMenuAllowed()) return;
    isSent.current = true;
    void navigationService.reset('MaintenanceScreen');
  }, [isActive, isFocused]);

  return children;
}

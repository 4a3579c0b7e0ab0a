import { useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { useEffect } from 'react';
import { create } from 'zustand';

const POLL_MS = 10_000;

/** Whether the whole app is in maintenance. One poll answers for every open screen. */
export const appMaintenanceStore = create(() => ({ isActive: false }));

export function useAppMaintenancePoll() {
  const { data } = useQueryMaintenanceModes({ queryKey: 'app.maintenance_mode', refetchInterval: POLL_MS });
  const isActive = (data?.length ?? 0) > 0;
  useEffect(() => appMaintenanceStore.setState({ isActive }), [isActive]);
}

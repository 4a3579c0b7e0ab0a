import { useQueryClient } from '@tanstack/react-query';
import { maintenanceQueryKey, useQueryMaintenanceModes } from 'modules/shared/maintenance/useQueryMaintenanceModes';
import { isLowEndDevice } from 'packages/platform/lowEndDevice';
import { useEffect } from 'react';
import { create } from 'zustand';

const KEY = 'app.maintenance_mode';
const POLL_MS = 10_000;

/** Whether the whole app is in maintenance. One poll answers for every open screen. */
export const appMaintenanceStore = create(() => ({ isActive: false }));

export function useAppMaintenancePoll() {
  const { data } = useQueryMaintenanceModes({ queryKey: KEY, refetchInterval: POLL_MS });
  const isActive = (data?.length ?? 0) > 0;
  useEffect(() => appMaintenanceStore.setState({ isActive }), [isActive]);
}

/** A slow phone does not poll, so there each screen asks as it opens. */
export function useAskForMaintenance() {
  const queryClient = useQueryClient();
  useEffect(() => {
    if (isLowEndDevice()) void queryClient.invalidateQueries({ queryKey: maintenanceQueryKey(KEY) });
  }, [queryClient]);
}

/*
 * Keeps the state of the notification banner in the local store and decides when the banner may
 * show. The query reads the state, putAway works out the next one from it, and the mutation writes
 * that and makes the query read again. The two rules are plain functions that take the time as an
 * argument.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { K_STORAGE_NOTIF_BANNER_HOME_STATUS } from 'packages/config/constants';
import { defaultKVStore } from 'packages/storage';

/** How often the banner was put away, and when it may come back, in seconds. */
export type NotifBannerStatus = { closeCount: number; nextShowTimestamp: number };

const queryKey = [K_STORAGE_NOTIF_BANNER_HOME_STATUS];
/**
 * The store needs no network. By default the library would pause both the query and the mutation
 * while the device is offline.
 */
const local = { networkMode: 'always' } as const;
const never: NotifBannerStatus = { closeCount: 0, nextShowTimestamp: 0 };

export const useQueryNotifBannerStatus = () =>
  useQuery({
    ...local,
    queryKey,
    queryFn: (): NotifBannerStatus => {
      const stored = defaultKVStore.getString(K_STORAGE_NOTIF_BANNER_HOME_STATUS);
      // Nothing stored means never put away, which is due at once.
      return stored ? JSON.parse(stored) : never;
    },
  });

export function useMutateNotificationBannerShowStatus() {
  const client = useQueryClient();
  return useMutation({
    ...local,
    mutationFn: async (status: NotifBannerStatus) =>
      defaultKVStore.set(K_STORAGE_NOTIF_BANNER_HOME_STATUS, JSON.stringify(status)),
    // Without this the query would go on giving the old status and the banner would stay.
    onSuccess: () => client.invalidateQueries({ queryKey }),
  });
}

const DAY_S = 86_400;

/**
 * Two closings end it for good, whatever the time. Before that, the present second must be later
 * than the stored one.
 */
export const isDue = ({ closeCount, nextShowTimestamp }: NotifBannerStatus, now = Date.now()) =>
  closeCount < 2 && Math.floor(now / 1000) > nextShowTimestamp;

/**
 * Put away at second 1000, it may come back after second 260200, which is 259200 later. The status
 * passed in isn't changed.
 */
export const putAway = ({ closeCount }: NotifBannerStatus, now = Date.now()): NotifBannerStatus => ({
  closeCount: closeCount + 1,
  nextShowTimestamp: Math.floor(now / 1000) + 3 * DAY_S,
});

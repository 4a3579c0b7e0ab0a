/*
 * Holds the server state of the calendar: the paged list, a single event, and the switch for its
 * reminder. Components don't pass changes to each other; the mutation marks the cached event as
 * stale, and whoever shows it is redrawn from the new answer. The wallets are joined in here as
 * well, to turn an event's codes into coins with logos.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useQueryWallets } from 'modules/coins/public';
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { RetailQueryKeys, readPages, useFetch, useInfiniteQuery, useQuery } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useMemo } from 'react';
import { type CryptoEvent, deleteReminder, getCryptoEvent, getCryptoEvents, setReminder } from './api';

const { CRYPTO_EVENT_QUERY_KEY, EXPLORE_CRYPTO_EVENTS_QUERY_KEY } = RetailQueryKeys;

export const K_CRYPTO_EVENTS_QUERY_LIMIT = 10;

const pages = readPages(({ id }: CryptoEvent) => id);

/** The market's calendar in the exchange's order. */
export function useQueryCryptoEvents() {
  const fetch = useFetch(getCryptoEvents);
  return useInfiniteQuery({
    queryKey: [EXPLORE_CRYPTO_EVENTS_QUERY_KEY],
    queryFn: async ({ pageParam: page }) =>
      (await fetch({ limit: K_CRYPTO_EVENTS_QUERY_LIMIT, page })).data.data.crypto_events,
    ...pages,
  });
}

/** The first three coins of an event that the exchange knows. */
export function useCoinsOf({ related_tokens }: CryptoEvent) {
  // Codes without a wallet are dropped before the cut to three, so with A, B, C, D and B unknown
  // the result is A, C, D.
  const { data: wallets } = useQueryWallets(true);
  return useMemo(
    () =>
      related_tokens
        .map((code) => wallets?.find(({ currencyGroup }) => currencyGroup === code))
        .filter((wallet) => wallet !== undefined)
        .slice(0, 3),
    [related_tokens, wallets],
  );
}

export function useQueryCryptoEvent({ id }: { id: number | string }) {
  // Part of the query key as well as the request: guests and customers get different answers, and
  // logging in must not show the guest's cached one.
  const { isLoggedIn } = useAuth();
  const fetch = useFetch(getCryptoEvent);
  return useQuery({
    queryKey: [CRYPTO_EVENT_QUERY_KEY, isLoggedIn, { id }],
    queryFn: async () => (await fetch({ id, isLoggedIn })).data.data,
  });
}

/** Turns the reminder on or off, and is busy until the event tells how it stands. */
export function useMutateReminder({ id }: { id: number | string }) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const set = useFetch(setReminder);
  const remove = useFetch(deleteReminder);
  return useMutation({
    // Awaiting the invalidation keeps the mutation pending until mounted event queries have
    // fetched again. The short key matches the event under both login states. A failed request is
    // still thrown on afterwards, so no success message follows it.
    mutationFn: async (isOn: boolean) => {
      try {
        await (isOn ? set : remove)({ id });
      } finally {
        // After a failure too: the answer alone may have been lost.
        await client.invalidateQueries({ queryKey: [CRYPTO_EVENT_QUERY_KEY] });
      }
    },
    onSuccess: (_, isOn) =>
      SnackbarService.show({
        type: isOn ? 'success' : undefined,
        description: t(isOn ? 'discover.events.reminder_on.snackbar' : 'reward.snackbar.reminder_off'),
      }),
  });
}

/*
 * Wraps the calls of api.ts in hooks for reading and changing alerts. The two reading hooks cache
 * under keys of their own. Creating and deleting share one mutation hook, which reports success
 * and marks the cached alert lists as stale, so screens on display follow without passing data to
 * each other.
 */
import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth/useAuth';
import { useTranslation } from 'packages/i18n';
import { type FetchConfig, RetailQueryKeys, useFetch, useQuery } from 'packages/network';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_CREATE_PRICE_ALERT } from 'packages/tracking/events';
import {
  createPriceAlert,
  deletePriceAlert,
  deletePriceAlerts,
  getPriceAlerts,
  getPriceAlertTerms,
  type PriceAlertFilter,
} from './api';

const { PRICE_ALERTS_QUERY_KEY, PRICE_ALERTS_TERMS_QUERY_KEY } = RetailQueryKeys;

/** The customer's alerts; guests have none. */
export function useQueryPriceAlerts(filter: PriceAlertFilter) {
  const fetch = useFetch(getPriceAlerts);
  const { isLoggedIn } = useAuth();
  // For guests no request goes out, and the empty placeholder makes the list show its empty state
  // instead of loading forever.
  return useQuery({
    queryKey: [PRICE_ALERTS_QUERY_KEY, filter],
    queryFn: async () => (await fetch(filter)).data.payload.price_alert,
    enabled: isLoggedIn,
    placeholderData: isLoggedIn ? undefined : [],
  });
}

/**
 * Needs no login and no filter: one answer holds the limit and the coins. Changes to alerts don't
 * make it stale.
 */
export function useQueryPriceAlertTerms() {
  const fetch = useFetch(getPriceAlertTerms);
  return useQuery({
    queryKey: [PRICE_ALERTS_TERMS_QUERY_KEY],
    queryFn: async () => (await fetch()).data.payload,
  });
}

/** Changes the customer's alerts; every list of them is then read again. */
function useMutatePriceAlerts<Input>(request: (input: Input) => FetchConfig, tell: () => void) {
  // Invalidation goes by the start of the key, without a filter, so it reaches the lists of single
  // coins as well as that of all coins.
  const client = useQueryClient();
  return useMutation({
    mutationFn: useFetch(request),
    onSuccess: tell,
    // Also after a failure: the work may be done, and only its answer lost.
    onSettled: () => void client.invalidateQueries({ queryKey: [PRICE_ALERTS_QUERY_KEY] }),
  });
}

/**
 * The event is logged after a success only, not for each attempt.
 */
export function useMutateCreatePriceAlert() {
  const { logEvent } = useTracking();
  return useMutatePriceAlerts(createPriceAlert, () => logEvent(K_TRACKING_DOVRA_CREATE_PRICE_ALERT));
}

/**
 * Returns the function that tells, because the translation hook must run during render and the
 * message comes later.
 */
function useTellDeleted() {
  const { t } = useTranslation();
  return () => void SnackbarService.show({ description: t('snackbar.alert.deleted') });
}

export const useMutateDeletePriceAlert = () => useMutatePriceAlerts(deletePriceAlert, useTellDeleted());

/** Deletes all alerts of a coin, or of all coins. */
export const useMutateDeletePriceAlerts = () => useMutatePriceAlerts(deletePriceAlerts, useTellDeleted());

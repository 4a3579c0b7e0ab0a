/*
 * Listens to the platform's connection reports and acts only when the state flips, while drawing
 * nothing itself. A loss shows the popup and starts a background check of the system's
 * reachability claim against a real ping. A return hides the popup, marks all queries stale and
 * sends two events for the rest of the app.
 */
import { useQueryClient } from '@tanstack/react-query';
import { getHeaderHeight } from 'packages/components/headerHeight';
import { K_NETWORK_RECONNECTED_EVENT, K_STORAGE_NETWORK_CONNECTIVITY_CHECK } from 'packages/config/constants';
import i18n from 'packages/i18n';
import { type ConnectionState, subscribeToConnection } from 'packages/platform/connection';
import { defaultKVStore } from 'packages/storage';
import { SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_NETWORK_CONNECTIVITY_CHECK } from 'packages/tracking/startEvents';
import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard } from 'react-native';
import { appEvent, FEATURE_FLAG_CHECK_EVENT, featureControlEvent } from '../events';
import { pingInternetConnection } from './pingInternetConnection';
import { hidePopupNoInternet, showPopupNoInternet } from './showPopupNoInternet';

const DAY_MS = 24 * 60 * 60 * 1000;
/** How far the snackbar reaches over the lower edge of a screen's header. */
const SNACKBAR_OVERLAP = 36;

/** Tells the customer when the connection drops, and brings the app up to date when it is back. */
export function NetworkListener() {
  const queryClient = useQueryClient();
  const tracking = useTracking();
  // Starts as true, so a first report of being online passes silently while a first report of
  // being offline counts as a loss. A ref, as a change needs no new render.
  const isConnected = useRef(true);

  /** Learns whether the system's word on the internet can be trusted; once it could not, a day passes without asking. */
  const checkReachability = async (isInternetReachable: boolean | null) => {
    const mark = defaultKVStore.getString(K_STORAGE_NETWORK_CONNECTIVITY_CHECK);
    // `Math.abs` lets a mark from the future expire too, after the clock was set back: one 30
    // hours ahead no longer blocks the check.
    if (mark && Math.abs(Date.now() - Date.parse(mark)) < DAY_MS) return;
    const ping = await pingInternetConnection();
    // Agreement leaves no mark, so the next loss pings again. A null from the system equals
    // neither ping result and counts as a disagreement.
    if (ping === isInternetReachable) return;
    tracking.logEvent(K_TRACKING_DOVRA_NETWORK_CONNECTIVITY_CHECK, { isInternetReachable, ping });
    defaultKVStore.set(K_STORAGE_NETWORK_CONNECTIVITY_CHECK, new Date().toISOString());
  };

  const onChange = useEffectEvent((state: ConnectionState) => {
    // Null means not known yet; it must not overwrite the last known state, or the next report
    // would look like a change.
    if (state.isConnected === null || state.isConnected === isConnected.current) return;
    isConnected.current = state.isConnected;
    if (state.isConnected) {
      SnackbarService.show({
        description: 'Connected',
        type: 'success',
        position: 'top',
        offset: getHeaderHeight() - SNACKBAR_OVERLAP,
        showActionText: false,
      });
      hidePopupNoInternet();
      queryClient.invalidateQueries();
      featureControlEvent.next({ name: FEATURE_FLAG_CHECK_EVENT });
      appEvent.next({ name: K_NETWORK_RECONNECTED_EVENT });
    } else {
      checkReachability(state.isInternetReachable);
      showPopupNoInternet((key) => i18n.t(key));
      Keyboard.dismiss();
    }
  });

  useEffect(() => subscribeToConnection((state) => onChange(state)), []);
  return null;
}

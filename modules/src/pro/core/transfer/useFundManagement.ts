/*
 * Gathers the navigation that starts receiving, sending or transferring money in Pro. The
 * functions only log, where they do, and open a screen; no money moves here. For transfers, source
 * and destination are set as wallet modes in the route's parameters.
 */
import { K_PERPS_MODE, K_PRO_MODE, K_RETAIL_MODE } from 'packages/config/constants';
import { navigationService } from 'packages/navigation';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_CLICK_TRANSFER_BUTTON_PRO } from 'packages/tracking/events';
import { useMemo } from 'react';
import { K_TRACKING_CLICK_RECEIVE_BUTTON_PRO, K_TRACKING_CLICK_SEND_BUTTON_PRO } from '../events';
import { usePerpsStore } from '../stores/usePerpsStore';
import { K_DEFAULT_TRANSFER_ASSET_PERPS } from './constants';

type Asset = { symbol?: string };

/** The ways on which money enters, leaves and crosses the Pro area. */
export function useFundManagement() {
  const { logEvent } = useTracking();
  // The functions keep their identity for as long as `logEvent` does, so they can stand in
  // dependency lists.
  return useMemo(
    () => ({
      navigateToProReceiveAsset: ({ symbol }: Asset) => {
        logEvent(K_TRACKING_CLICK_RECEIVE_BUTTON_PRO, { symbol });
        void navigationService.navigate('ProReceiveAssetSelectionScreen', { symbol });
      },
      // With a symbol the form opens at once; without one, or with an empty one, the customer
      // first picks an asset.
      navigateToProSendAsset: ({ symbol }: Asset) => {
        logEvent(K_TRACKING_CLICK_SEND_BUTTON_PRO, symbol ? { symbol } : undefined);
        if (symbol) void navigationService.navigate('ProSendAssetFormScreen', { symbol });
        else void navigationService.navigate('ProSendAssetSelectionScreen');
      },
      // Called with nothing or with `{}`, it transfers IDR from retail to spot.
      navigateToTransferAsset: ({ symbol = 'IDR' }: Asset = {}) => {
        logEvent(K_TRACKING_CLICK_TRANSFER_BUTTON_PRO, { symbol });
        void navigationService.navigate('TransferBalanceScreen', {
          source: K_RETAIL_MODE,
          destination: K_PRO_MODE,
          symbol,
        });
      },
      /** From the spot wallet into the futures wallet. */
      navigateToTransferAssetFromPerps: () => {
        // Read at the moment of the call, so the memoized function never holds an old asset. `||`
        // also replaces an empty name with USDT.
        const symbol = usePerpsStore.getState().wallet.total.asset || K_DEFAULT_TRANSFER_ASSET_PERPS;
        void navigationService.navigate('TransferBalanceScreen', {
          source: K_PRO_MODE,
          destination: K_PERPS_MODE,
          symbol,
        });
      },
    }),
    [logEvent],
  );
}

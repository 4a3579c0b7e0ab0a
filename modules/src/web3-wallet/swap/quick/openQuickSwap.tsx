import {
  K_TRACKING_DOVRA_WEB3_CLOSE_QUICK_SWAP_BOTTOM_SHEET,
  K_TRACKING_DOVRA_WEB3_OPEN_QUICK_SWAP_BOTTOM_SHEET,
  type W3WFunnelSource,
} from 'modules/web3-wallet/core/public';
import { lazy } from 'packages/navigation/lazy';
import { app } from 'packages/network/call/app';
import { BottomSheetService } from 'packages/tessel-ui';
import { Dimensions } from 'react-native';
import type { BoughtToken } from './useQuickSwap';

const QuickSwapSheet = lazy(() => import('./QuickSwapSheet'));

/** In points, with letters of the usual size; on less the sheet scrolls above its button. */
const HEIGHT = 530;
const LARGEST_SHARE = 90;

/** Buys a token with the coin of its network in one sheet, above whatever page the customer is on. */
export function openQuickSwap(token: BoughtToken, funnelSource?: W3WFunnelSource): void {
  const { logEvent } = app().tracking;
  logEvent(K_TRACKING_DOVRA_WEB3_OPEN_QUICK_SWAP_BOTTOM_SHEET, { funnelSource });
  let isSwapped = false;
  const share = Math.min(LARGEST_SHARE, (HEIGHT / Dimensions.get('window').height) * 100);
  void BottomSheetService.show({
    snapPoints: [`${share}%`],
    renderContent: ({ close }) => (
      <QuickSwapSheet
        token={token}
        funnelSource={funnelSource}
        close={() => {
          isSwapped = true;
          close();
        }}
      />
    ),
    onCancelCallback: () => !isSwapped && logEvent(K_TRACKING_DOVRA_WEB3_CLOSE_QUICK_SWAP_BOTTOM_SHEET),
  });
}

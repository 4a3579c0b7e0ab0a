/*
 * Gives a token's page a set of functions that each log one analytics event. The event names share
 * one prefix, and what goes with them ranges from nothing for plain buttons to the contract
 * address and network for a page view. The functions hold no state and pass straight on to the
 * tracking hook.
 */
import type { W3WToken } from 'modules/web3-wallet/core/public';
import { useTracking } from 'packages/tracking';
import { useMemo } from 'react';

/**
 * Starts each event name, as in "Web3 - Token Details: Click Share", so a change here renames them
 * all in the analytics.
 */
const PAGE = 'Web3 - Token Details';
const K_TRACKING_DOVRA_PAGE_VIEW_WEB3_TOKEN_DETAIL_SCREEN = `${PAGE}: View Page`;
const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_SHARE_BUTTON = `${PAGE}: Click Share`;
const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_COPY_CONTRACT_ADDRESS = `${PAGE}: Click Copy Contract Address`;
const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_TIMEFRAME_ON_CHART = `${PAGE}: Click Time Frame on Chart`;
const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_SEND_BUTTON = `${PAGE}: Click Send`;
const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_RECEIVE_BUTTON = `${PAGE}: Click Receive`;
const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_WEBSITE = `${PAGE}: Click Website`;
/**
 * Exported because none of the functions below logs it; whoever imports it sends it.
 */
export const K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_SCROLL = `${PAGE}: Scroll`;

/** What the analytics hear of a token's page. */
export function useTrackTokenDetailActivities() {
  const { logEvent } = useTracking();
  // The object stays the same for as long as logEvent does, so an effect that depends on it
  // doesn't log twice after a mere rerender.
  return useMemo(
    () => ({
      trackVisitPage: ({ contract_address: contractAddress, blockchain }: W3WToken) =>
        logEvent(K_TRACKING_DOVRA_PAGE_VIEW_WEB3_TOKEN_DETAIL_SCREEN, {
          contractAddress,
          networkId: blockchain.id,
          networkName: blockchain.name,
        }),
      trackClickShareButton: () => logEvent(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_SHARE_BUTTON),
      trackClickCopyContractAddress: (value: string) =>
        logEvent(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_COPY_CONTRACT_ADDRESS, { value }),
      trackClickTimeFrameOnChart: (value: string) =>
        logEvent(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_TIMEFRAME_ON_CHART, { value }),
      trackClickSendButton: () => logEvent(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_SEND_BUTTON),
      trackClickReceiveButton: () => logEvent(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_RECEIVE_BUTTON),
      trackClickWebsite: (link: string, label?: string) =>
        logEvent(K_TRACKING_DOVRA_WEB3_TOKEN_DETAIL_CLICK_WEBSITE, { label, link }),
    }),
    [logEvent],
  );
}

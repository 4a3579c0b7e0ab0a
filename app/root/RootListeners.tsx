/*
 * Gathers what has to run for as long as the app is open and belongs to no single screen. The
 * hooks start when the component mounts and end with it; the elements it returns are handlers and
 * modals that need the same providers. It therefore belongs inside the navigation container and
 * the shared providers, and is mounted once.
 */
import { focusManager } from '@tanstack/react-query';
import { Widget } from 'modules/announcements/widget/Widget';
import { VerifyEmailAddressModal } from 'modules/identity/email/VerifyEmailAddressModal';
import { CampaignTrackingHandler, NotificationHandler } from 'modules/notification/handlers';
import { useKeepConnections } from 'modules/web3-wallet/walletConnect/connections';
import { SolanaSwitch } from 'modules/web3-wallet/walletConnect/proposals/isSolanaOn';
import { useSentMoney } from 'packages/network/money/useSentMoney';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useAppMaintenancePoll } from '../navigation/guards/appMaintenance';
import { useLanding } from '../navigation/useLanding';
import { moneyMoves } from '../startup/moneyMoves';
import { useErrorsEndWithPages } from './useErrorsEndWithPages';
import { useReportMissingDeviceId } from './useReportMissingDeviceId';
import { useProKYCApprovedListener, useTrackPerpsKYCStatus } from './verificationListeners';

/** Server data is refreshed when the customer comes back to the app. */
function useQueryAppState() {
  useEffect(() => {
    // Only 'active' counts as focus; 'inactive' and 'background' both take it away. When focus
    // returns, React Query fetches stale queries that are in use again.
    const subscription = AppState.addEventListener('change', (state) => focusManager.setFocused(state === 'active'));
    return () => subscription.remove();
  }, []);
}

/**
 * Keeps the update widget invisible while it loads.
 */
const Nothing = () => null;

/**
 * Should stay mounted: useProKYCApprovedListener remembers the last status in refs, and a remount
 * would forget which approval it has already acted on.
 */
export function RootListeners() {
  useQueryAppState();
  useLanding();
  useAppMaintenancePoll();
  useReportMissingDeviceId();
  useSentMoney(moneyMoves);
  useKeepConnections();
  useErrorsEndWithPages();
  useTrackPerpsKYCStatus();
  useProKYCApprovedListener();
  return (
    <>
      <CampaignTrackingHandler />
      <Widget widgetName="app_force_update" LoadingComponent={Nothing} />
      <VerifyEmailAddressModal />
      <NotificationHandler />
      <SolanaSwitch />
    </>
  );
}

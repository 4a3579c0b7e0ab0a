/*
 * Confirms a top-up of either flexible or locked earn; the isLocked route parameter picks the view
 * event, the title and the tab that the button leads to.
 */
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import {
  K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_TOPUP_SUCCESS_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_SUCCESS_SCREEN,
} from 'packages/tracking/events';
import { useViewEvent } from 'packages/tracking/useViewEvent';
import { EarnSuccess, writeAmount } from './success';

export default function EarnWalletTopupSuccessScreen() {
  const { route, t } = useCommonProps<'EarnWalletTopupSuccessScreen'>();
  // The flexible top-up screen doesn't pass isLocked, so its absence has to mean flexible.
  const { amount, currencyGroup, isLocked = false } = route.params;
  useViewEvent(
    isLocked
      ? K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_SUCCESS_SCREEN
      : K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_TOPUP_SUCCESS_SCREEN,
  );
  const named = { currency: currencyGroup, value: writeAmount(amount) };
  return (
    <EarnSuccess
      title={t(isLocked ? 'earn.locked.confirmed.title' : 'earn.flexi.add_balance.success', named)}
      currencyGroup={currencyGroup}
      initialTab={isLocked ? 'locked_earn' : 'earn'}
    />
  );
}

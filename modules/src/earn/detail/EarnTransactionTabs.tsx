/*
 * Puts the sides of an asset under a shared head with its total balance, and the matching action
 * float below them. One `index` into `sides` decides both which scene is open and which float is
 * shown, so the routes must keep the order of `sides`. The tab bar is drawn only when there is
 * more than one side. Pulling down refetches through `useGroupQuery`.
 */
import { RefreshControl } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useOpenTab } from 'packages/tessel-ui/tabs/useOpenTab';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_EARN_CLICK_TAB_BAR } from 'packages/tracking/events';
import { EarnWalletDetailFlexibleBottomFloat } from '../actions/EarnWalletDetailFlexibleBottomFloat';
import { EarnWalletDetailLockedBottomFloat } from '../actions/EarnWalletDetailLockedBottomFloat';
import type { EarnProductType } from '../api';
import { useQueryEarnBalances } from '../balances';
import { EarnLockedList } from '../locked/EarnLockedList';
import { PromoBadge } from '../rates/Rate';
import { EarnInterestListV2 } from './EarnInterestListV2';
import { TotalBalanceHeader } from './TotalBalanceHeader';

type Props = {
  currencyGroup: string;
  /** At least one. */
  sides: ('flexible' | 'locked')[];
  /**
   * A wish, not a guarantee: it has no effect when `sides` lacks the locked one.
   */
  startsLocked: boolean;
  preferredTenor?: EarnProductType;
};

/** The flexible side of an asset, the locked one, or both under tabs. */
export function EarnTransactionTabs({ currencyGroup, sides, startsLocked, preferredTenor }: Props) {
  const { isRefresh, refetchAll } = useGroupQuery();
  const { logEvent } = useTracking();
  const { data: balances } = useQueryEarnBalances(currencyGroup);
  // Both flags are undefined until the balances are there, and the tabs then carry no badge. One
  // promoted product is enough to mark the whole locked side; `details` may be missing, hence the
  // optional call.
  const isPromo = {
    flexible: balances?.data_flexible?.is_promo,
    locked: balances?.data_locked?.details?.some(({ is_promo }) => is_promo),
  };
  // `indexOf` gives -1 for a side that isn't offered, and `Math.max` turns that into the first
  // tab. With `sides` of `['flexible']` and `startsLocked` set, -1 becomes 0.
  const [index, setIndex] = useOpenTab(sides, Math.max(0, sides.indexOf(startsLocked ? 'locked' : 'flexible')));
  // The float stands outside the tabs and follows `index`, so it changes with the open side.
  // `preferredTenor` concerns locking and goes to the locked float alone.
  return (
    <>
      <TabsUnderHead
        head={<TotalBalanceHeader currencyGroup={currencyGroup} />}
        routes={sides.map((key) => ({
          key,
          title: key === 'locked' ? 'earn.locked.tab' : 'earn.flexi.tab',
          badge: isPromo[key] ? <PromoBadge /> : undefined,
        }))}
        currentIndex={index}
        onIndexChange={setIndex}
        onTabPress={() => logEvent(K_TRACKING_DOVRA_PAGE_EARN_CLICK_TAB_BAR)}
        renderPinned={(tabBar) => (sides.length > 1 ? tabBar : null)}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderScene={({ route }: { route: { key: string } }) =>
          route.key === 'locked' ? (
            <EarnLockedList currencyGroup={currencyGroup} />
          ) : (
            <EarnInterestListV2 currencyGroup={currencyGroup} />
          )
        }
      />
      {sides[index] === 'locked' ? (
        <EarnWalletDetailLockedBottomFloat currencyGroup={currencyGroup} preferredTenor={preferredTenor} />
      ) : (
        <EarnWalletDetailFlexibleBottomFloat currencyGroup={currencyGroup} />
      )}
    </>
  );
}

/*
 * Shows the assets that can earn in two tabs, flexible and locked, under a list of announcements.
 * The products and the wallets are fetched together, and their answers go to an inner component
 * that derives the rows of both tabs. Each list reports its first new asset while that row is out
 * of sight. The inner component keeps those reports and offers a floating button that scrolls to
 * the row of the open tab. The open tab also decides which rate label stands above the list and
 * which tab may carry a badge.
 */
import { useNavigation } from '@react-navigation/native';
import { InAppAnnouncementList, K_APP_ANNOUNCEMENT_EARN_SCREEN } from 'modules/announcements/public';
import { type SupportedCurrency, useQueryWallets } from 'modules/coins/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { FloatingButton, RefreshControl, ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { combineQueries, useGroupQuery } from 'packages/network';
import { Box, Text, useNavigationHeader } from 'packages/tessel-ui';
import { TabsUnderHead, type TabsUnderHeadHandle } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_EARN_CLICK_FLEXI_EARN,
  K_TRACKING_DOVRA_PAGE_EARN_CLICK_LOCKED_EARN,
} from 'packages/tracking/events';
import { useMemo, useRef, useState } from 'react';
import type { EarnProduct } from '../api';
import { useQueryEarnTokensV3 } from '../products';
import { EarnBonusRateCardV2 } from './EarnBonusRateCardV2';
import { EarnBottomTabBar } from './EarnBottomTabBar';
import { EarnScreensRightHeaderIcon } from './EarnScreensRightHeaderIcon';
import { EarnTokenEntryList, type RowView } from './EarnTokenEntryList';
import { NewAssetIcon } from './NewAssetIcon';
import { NewBadge } from './NewBadge';
import { flexibleRows, isNewAsset, lockedRows } from './rows';

/** What earns interest, and how much. */
export default function EarnProductScreen() {
  const { t } = useCommonProps();
  // Joined into one result, because a row needs both its product and its wallet: loading and
  // failure are then handled once for the two.
  const offer = combineQueries([useQueryEarnTokensV3(), useQueryWallets()], (products, wallets) => ({
    products,
    wallets,
  }));
  useNavigationHeader({
    navigation: useNavigation(),
    title: t('earn.header'),
    headerRight: <EarnScreensRightHeaderIcon />,
  });
  return (
    <ScreenContainer safeAreaTop={false}>
      <Section
        of={offer}
        loading={<LoadingCircle style={{ flex: 1 }} />}
        failed={(retry) => <BasicErrorView retry={retry} />}
      >
        {(known) => <Products {...known} />}
      </Section>
      <EarnBottomTabBar screen="EarnProductScreen" />
    </ScreenContainer>
  );
}

/**
 * Works on answers that are already there, so its rows and its first tab can be derived without
 * loading states.
 */
function Products({ products, wallets }: { products: EarnProduct[]; wallets: SupportedCurrency[] }) {
  const { route, t } = useCommonProps<'EarnProductScreen'>();
  const { tabRoute = 'flexi' } = route.params ?? {};
  const { logEvent } = useTracking();
  const { isRefresh, refetchAll } = useGroupQuery();
  const page = useRef<TabsUnderHeadHandle>(null);
  // Index 0 is flexi and 1 is locked, in the order of the routes given below. Without a route
  // param the first tab opens, and a tabRoute other than 'flexi' opens the second. The param is
  // read on the first render; after that the presses of the customer set the index.
  const [index, setIndex] = useState(tabRoute === 'flexi' ? 0 : 1);
  // Each list writes to a state of its own, so a report from one tab cannot wipe out that of the
  // other. Null means there is nothing to scroll to.
  const [flexibleOutOfSight, setFlexibleOutOfSight] = useState<RowView | null>(null);
  const [lockedOutOfSight, setLockedOutOfSight] = useState<RowView | null>(null);
  // Rebuilt when the products change, not when a tab is pressed or a list reports a row, so the
  // lists keep getting the same arrays in between.
  const rows = useMemo(() => ({ flexi: flexibleRows(products), locked: lockedRows(products) }), [products]);
  // The place must match the position of the tab in routes. A badge goes on a tab that is not open
  // but holds a new asset: with index 0 and a new asset among the locked rows, place 1 gets it.
  // Once that tab is opened, place equals index and the badge goes.
  const tab = (key: keyof typeof rows, place: number) => ({
    key,
    title: `earn.${key}.tab`,
    description: `earn.${key}.tab.desc`,
    badge: place !== index && rows[key].some((row) => isNewAsset(row)) ? <NewBadge /> : undefined,
  });
  // Follows the open tab, so the button never points to a row of the other list. The value is the
  // drawn row itself, which the press hands to the tabs to scroll to.
  const newRow = index ? lockedOutOfSight : flexibleOutOfSight;
  return (
    <Box flex={1}>
      <TabsUnderHead
        ref={page}
        head={<InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_EARN_SCREEN} />}
        routes={[tab('flexi', 0), tab('locked', 1)]}
        currentIndex={index}
        onIndexChange={setIndex}
        canSwipe={false}
        onTabPress={(key) =>
          logEvent(
            key === 'flexi'
              ? K_TRACKING_DOVRA_PAGE_EARN_CLICK_FLEXI_EARN
              : K_TRACKING_DOVRA_PAGE_EARN_CLICK_LOCKED_EARN,
          )
        }
        renderPinned={(tabBar) => (
          <Box bg="canvasPrimary">
            {tabBar}
            <EarnBonusRateCardV2 />
            <Box flexDirection="row" justifyContent="space-between" gap="m" px="m" py="xs">
              <Text variant="label12" color="inkTertiary">
                {t('earn.landing.available_assets.label')}
              </Text>
              <Text variant="label12" color="inkTertiary">
                {t(index ? 'earn.landing.locked_apr.label' : 'earn.landing.flexi_apy.label')}
              </Text>
            </Box>
          </Box>
        )}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderScene={({ route: { key } }: { route: { key: string } }) => (
          <EarnTokenEntryList
            data={key === 'locked' ? rows.locked : rows.flexi}
            isLockedEarn={key === 'locked'}
            wallets={wallets}
            onNewOutOfSight={key === 'locked' ? setLockedOutOfSight : setFlexibleOutOfSight}
          />
        )}
      />
      {newRow && (
        <FloatingButton
          text={t('home.button.new_assets')}
          Icon={NewAssetIcon}
          onPress={() => page.current?.show(newRow)}
        />
      )}
    </Box>
  );
}

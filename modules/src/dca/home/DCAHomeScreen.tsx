/*
 * Shows the customer's plans in tabs, with a button for a new plan below them. One query supplies
 * the plans, and each tab filters them with its own test from baskets, which also provides the
 * titles, routes and tracking events. The selected index is shared by the pills and the pager, so
 * both go through the same handler. Guests see the tabs without plans, and the button takes them
 * to registration.
 */
import { useNavigation } from '@react-navigation/native';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { useAuth } from 'packages/auth/useAuth';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { useGroupQuery } from 'packages/network';
import { Box, Button, Pills, Text, useNavigationHeader } from 'packages/tessel-ui';
import { TabsUnderHead } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { useTracking } from 'packages/tracking';
import { useMemo, useState } from 'react';
import { DCAScreensRightHeaderIcon } from '../DCAScreensRightHeaderIcon';
import { K_TRACKING_DOVRA_PAGE_DCA_CLICK_CREATE_NEW_DCA } from '../events';
import { useQueryDCAPlans } from '../queries';
import { baskets } from './baskets';
import { DCABasketScene } from './DCABasketScene';

/** The customer's recurring buys, and the way to a new one. */
export default function DCAHomeScreen() {
  const { navigationService, t } = useCommonProps();
  const { logEvent } = useTracking();
  const { isLoggedIn } = useAuth();
  const { isRefresh, refetchAll } = useGroupQuery();
  const plans = useQueryDCAPlans();
  const [current, setCurrent] = useState(0);
  useNavigationHeader({ navigation: useNavigation(), headerRight: <DCAScreensRightHeaderIcon /> });

  // A guest has none, and needn't ask for them.
  const known = isLoggedIn ? plans.data : noPlans;
  // While the plans are unknown, data stays undefined rather than becoming an empty list, so a tab
  // can tell loading from having none. The memo keeps the filtered arrays the same until the plans
  // change.
  const scenes = useMemo(() => baskets.map(({ key, holds }) => ({ key, data: known?.filter(holds) })), [known]);

  // Reached from a pill and from the pager's index change. The index must be a position in
  // baskets, because the event is looked up there.
  const choose = (index: number) => {
    setCurrent(index);
    logEvent(baskets[index]!.event);
  };
  const create = () => {
    // Returns before the event is logged, so clicks by guests don't count as creating a plan.
    if (!isLoggedIn) return void navigationService.push('RegisterScreen');
    logEvent(K_TRACKING_DOVRA_PAGE_DCA_CLICK_CREATE_NEW_DCA);
    void navigationService.push('DCASelectAssetV2Screen');
  };

  return (
    <ScreenContainer safeAreaTop={false}>
      <TabsUnderHead
        head={
          <Text variant="h1" px="m" pb="s" accessibilityRole="header">
            {t('dca.card.feature_title')}
          </Text>
        }
        routes={baskets}
        currentIndex={current}
        onIndexChange={choose}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        renderPinned={() => (
          <Box
            flexDirection="row"
            flexWrap="wrap"
            gap="xs"
            px="m"
            py="s"
            bg="canvasPrimary"
            accessibilityRole="tablist"
          >
            {baskets.map(({ key, title, testID }, index) => (
              <Pills
                key={key}
                selected={index === current}
                accessibilityRole="tab"
                borderColor="outline"
                onPress={() => choose(index)}
                testID={testID}
              >
                {t(title)}
              </Pills>
            ))}
          </Box>
        )}
        renderScene={({ route }: { route: { key: string } }) => {
          // The routes and the scenes both come from baskets, so the key is found. The scene gets
          // the whole query state with its data replaced by the tab's part, which keeps loading,
          // failure and retry intact.
          const scene = scenes.find(({ key }) => key === route.key)!;
          return <DCABasketScene of={{ ...plans, data: scene.data }} basket={scene.key} />;
        }}
      />
      <Box borderTopWidth={1} borderColor="outline" px="m" pt="s" pb="s">
        <Button variant="secondary" onPress={create} testID="btn-create-dca">
          {t('dca.cta.create')}
        </Button>
      </Box>
    </ScreenContainer>
  );
}

/**
 * A single array for all renders: a new one each time would defeat the memo that depends on it. It
 * is read only while rendering, by which time the module has been evaluated.
 */
const noPlans: [] = [];

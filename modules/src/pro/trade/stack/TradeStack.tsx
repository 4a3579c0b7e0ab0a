/*
 * Builds a drawer navigator with a single screen, named by the caller, and the market list as
 * drawer content. The screen's component is looked up inside getComponent, when the navigator asks
 * for it, and not while this module loads.
 */
import { createDrawerNavigator } from '@react-navigation/drawer';
import type { ParamListBase } from '@react-navigation/native';
import { K_DRAWER_SIZE } from 'modules/pro/core/public';
import { ProMarketDrawerV2 } from 'modules/pro/markets/public';
import { framesAtRest } from 'packages/navigation/framesAtRest';
import { getWrappedRoutes } from 'packages/navigation/wrappedRoutes';
import { useTheme } from 'packages/tessel-ui';
import { useColumnWidth } from 'packages/utils/useColumnWidth';

/**
 * Created once, outside of the component: a navigator made during render would be a new component
 * type each time, and React would mount the whole page anew.
 */
const Drawer = createDrawerNavigator<ParamListBase>();

/** A trade page with the drawer from which another market is chosen. No swipe opens it: charts and sliders need those. */
export function TradeStack({ screen }: { screen: 'ProTradeScreen' | 'PerpsTradeScreen' }) {
  const { colors } = useTheme();
  return (
    <Drawer.Navigator
      layout={framesAtRest}
      drawerContent={(drawer) => <ProMarketDrawerV2 {...drawer} />}
      screenOptions={{
        headerShown: false,
        drawerType: 'front',
        drawerStyle: {
          width: useColumnWidth() * K_DRAWER_SIZE,
          backgroundColor: colors.canvasPrimary,
          borderTopRightRadius: 8,
          borderBottomRightRadius: 8,
        },
        overlayColor: colors.overlay,
        swipeEdgeWidth: 0,
      }}
    >
      <Drawer.Screen name={screen} getComponent={() => getWrappedRoutes()[screen]} />
    </Drawer.Navigator>
  );
}

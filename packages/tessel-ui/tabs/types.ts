import type { ReactElement, ReactNode } from 'react';
import type { TabView } from 'react-native-tab-view';
import type { ColorToken } from '../theme/theme';

type TabViewProps = Parameters<typeof TabView<TabRoute>>[0];

export interface TabRoute {
  key: string;
  /** A translation key. */
  title: string;
  /** Another one, for a small line below the title. */
  description?: string;
  testID?: string;
  badge?: ReactElement;
}

export interface TabBarLook {
  activeTextColor?: ColorToken;
  inactiveTextColor?: ColorToken;
  indicatorColor?: ColorToken;
  backgroundBarColor?: ColorToken;
  /** Tabs as wide as their labels, in a bar that scrolls. */
  scrollEnabled?: boolean;
  /** The width of the bar, where that is narrower than the column. */
  barWidth?: number;
}

export type TabViewContainerProps = TabBarLook &
  Omit<TabViewProps, 'navigationState' | 'renderScene' | 'commonOptions' | 'options' | 'onIndexChange'> & {
    routes: TabRoute[];
    currentIndex: number;
    onIndexChange: (index: number) => void;
    renderScene: (props: { route: TabRoute; jumpTo: (key: string) => void }) => ReactNode;
    animationEnabled?: boolean;
    renderCustomTabBar?: TabViewProps['renderTabBar'];
  };

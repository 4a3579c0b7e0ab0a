/*
 * Holds the explore screen's tabs and decides which one is in view. `currentIndex` is the single
 * state behind that: route parameters, the tab bar and the overview's links all write to it. Each
 * tab learns from it whether it is the active one.
 */
import { NextStepStrip } from 'modules/identity/public';
import { useCommonProps } from 'modules/shared/screen/useCommonProps';
import { ScreenContainer } from 'packages/components';
import { TabViewContainer } from 'packages/tessel-ui/tabs/TabViewContainer';
import { useState } from 'react';
import { AcademyTab } from './academy/AcademyTab';
import {
  K_ACADEMY_TAB_KEY,
  K_CALENDAR_TAB_KEY,
  K_DISCOVER_TAB_ROUTES,
  K_NEWS_TAB_KEY,
  K_OVERVIEW_TAB_KEY,
  tabOf,
} from './constants';
import { CalendarTab } from './events/CalendarTab';
import { NewsTab } from './news/NewsTab';
import { OverviewTab } from './OverviewTab';

/** What happens in the world of crypto: news, the market's calendar, and the academy. */
export default function ExploreScreen() {
  const { params } = useCommonProps<'ExploreScreen'>().route;
  // tabOf brings the parameter into range: '2' opens the calendar, 9 the last tab, and text that
  // is no number the first.
  const [currentIndex, setCurrentIndex] = useState(() => tabOf(params?.tabIndex));
  // Each way here has parameters of its own, also when they name the same tab again.
  const [openedWith, setOpenedWith] = useState(params);
  // Compared by identity while rendering, so the tab changes before the old one is painted again.
  // The new parameters have to be stored here, or the condition would hold on every render and
  // never settle.
  if (openedWith !== params) {
    setOpenedWith(params);
    // Parameters without a tabIndex leave the customer on the current tab.
    if (params?.tabIndex !== undefined) setCurrentIndex(tabOf(params.tabIndex));
  }

  const renderScene = ({ route }: { route: { key: string } }) => {
    const isTabActive = K_DISCOVER_TAB_ROUTES[currentIndex]?.key === route.key;
    switch (route.key) {
      case K_OVERVIEW_TAB_KEY:
        return <OverviewTab isTabActive={isTabActive} onChangeTab={setCurrentIndex} />;
      case K_NEWS_TAB_KEY:
        return <NewsTab isTabActive={isTabActive} />;
      case K_CALENDAR_TAB_KEY:
        return <CalendarTab isTabActive={isTabActive} />;
      case K_ACADEMY_TAB_KEY:
        return <AcademyTab isTabActive={isTabActive} />;
      default:
        return null;
    }
  };

  return (
    <ScreenContainer safeAreaBottom={false} enableFocusAwareStatusBar>
      <TabViewContainer
        routes={K_DISCOVER_TAB_ROUTES}
        currentIndex={currentIndex}
        onIndexChange={setCurrentIndex}
        renderScene={renderScene}
        swipeEnabled={false}
        lazy
      />
      <NextStepStrip fromScreen="Discover" />
    </ScreenContainer>
  );
}

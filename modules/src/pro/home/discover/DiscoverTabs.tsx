/*
 * Sets the news, academy and video lists as tabs under a head that the caller hands in. The chosen
 * index is kept here and goes both to the tab view and to the scenes, which learn from it whether
 * they are in view. Pulling down runs the refetch of the Pro group query, whose flag also drives
 * the spinner.
 */
import { useScrollToTop } from '@react-navigation/native';
import { AcademyTab, NewsTab } from 'modules/home/explore/public';
import { useProGroupQuery } from 'modules/pro/core/live/public';
import { RefreshControl } from 'packages/components';
import { TabsUnderHead, type TabsUnderHeadHandle } from 'packages/tessel-ui/tabs/TabsUnderHead';
import { type ComponentType, type ReactElement, useRef, useState } from 'react';
import { VideoCardList } from './VideoCardList';

const routes = [
  { key: 'news', title: 'explore.header.news', testID: 'btn-news' },
  { key: 'academy', title: 'explore.header.academy', testID: 'btn-learn' },
  { key: 'video', title: 'explore.header.video', testID: 'btn-videos' },
];
const scenes: Record<string, ComponentType<{ isTabActive?: boolean }> | undefined> = {
  news: NewsTab,
  academy: AcademyTab,
  video: VideoCardList,
};

/** What there is to read and watch, below what a page begins with. */
export function DiscoverTabs({ head }: { head: ReactElement }) {
  const [index, setIndex] = useState(0);
  const { isRefresh, refetchAll } = useProGroupQuery();
  const tabs = useRef<TabsUnderHeadHandle>(null);
  useScrollToTop(tabs);
  return (
    <TabsUnderHead
      ref={tabs}
      head={head}
      routes={routes}
      currentIndex={index}
      onIndexChange={setIndex}
      renderScene={({ route }: { route: { key: string } }) => {
        // A key without a scene renders nothing. With `index` 1, the academy scene gets
        // `isTabActive` true and news or video get false.
        const Scene = scenes[route.key];
        return Scene && <Scene isTabActive={route.key === routes[index]!.key} />;
      }}
      refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
    />
  );
}

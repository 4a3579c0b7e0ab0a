import { useScrollToTop } from '@react-navigation/native';
import { useReleaseInAppMessages } from 'modules/announcements/cards/public';
import { Widget } from 'modules/announcements/public';
import { HomeHeaderV2 } from 'modules/homes/public';
import { useEKYCRenewalPrompt } from 'modules/identity/public';
import { useIsSwapWatchlistAndTopMovers } from 'modules/market/movers/public';
import { useActivateBiometric } from 'modules/security/public';
import { RefreshControl, ScreenContainer } from 'packages/components';
import { StyledFlatList } from 'packages/components/screen/themedLists';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { useGroupQuery } from 'packages/network';
import { createTestProps } from 'packages/utils/testProps';
import { useCallback, useMemo, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { ProTooltipIntroduction } from './proInvitation/ProTooltipIntroduction';
import { getComponentByType, Nothing, orderOf } from './sections';
import { K_COMPONENT_TYPE_IN_APP_CAMPAIGN } from './sectionTypes';
import { useDarkModeBottomSheet } from './useDarkModeBottomSheet';

const itself = (type: string) => type;

/** What the home brings up by itself. What this learns is no reason to draw the sections again. */
function Prompts() {
  useActivateBiometric();
  useDarkModeBottomSheet();
  useEKYCRenewalPrompt();
  useReleaseInAppMessages();
  return null;
}

/** Where each start ends: what the customer's money is worth, what moves the markets, and what the exchange has to say. */
export default function HomeScreen() {
  const { i18n } = useTranslation();
  const { isRefresh, refetchAll } = useGroupQuery();
  const isMoversFirst = useIsSwapWatchlistAndTopMovers();
  const types = useMemo(() => orderOf(isMoversFirst), [isMoversFirst]);
  const list = useRef<FlatList<string>>(null);
  useScrollToTop(list);
  const [hasFirstCard, setHasFirstCard] = useState(false);
  const onFirstCard = useCallback(() => setHasFirstCard(true), []);

  // The articles begin below the campaigns.
  const showAcademy = useCallback(
    () => list.current?.scrollToIndex({ index: types.indexOf(K_COMPONENT_TYPE_IN_APP_CAMPAIGN), viewPosition: 0.5 }),
    [types],
  );
  const renderSection = useCallback(
    ({ item }: { item: string }) => {
      const Section = getComponentByType(item);
      return Section ? <Section onNavigateToAcademySection={showAcademy} onFirstCard={onFirstCard} /> : null;
    },
    [showAcademy, onFirstCard],
  );

  return (
    <ScreenContainer
      safeAreaTop={false}
      safeAreaBottom={false}
      enableFocusAwareStatusBar
      {...createTestProps('home_screen')}
    >
      <HomeHeaderV2 mode={FeaturesSwitcherMode.RETAIL} />
      <ProTooltipIntroduction />
      <Prompts />
      <StyledFlatList
        ref={list}
        data={types}
        keyExtractor={itself}
        renderItem={renderSection}
        refreshControl={<RefreshControl refreshing={isRefresh} onRefresh={refetchAll} />}
        contentContainerStyle={{ paddingBottom: 32 }}
        initialNumToRender={4}
        maxToRenderPerBatch={1}
        // What lies below the view is drawn, and asks for its data, once the first card stands, or when it is scrolled to.
        {...(!hasFirstCard && { windowSize: 1 })}
      />
      <Widget widgetName="app_update_homescreen" language={i18n.language} LoadingComponent={Nothing} />
    </ScreenContainer>
  );
}

/*
 * Shows the news of one source, with a pill on top that opens the sheet to change it. The labels
 * query yields the sources, and the selected index picks one for the list's feed, its name, the
 * pill and the page-view report. The index is the only state kept here; everything else is worked
 * out again on each render.
 */
import { TokenNewsList, useQueryArticleLabels } from 'modules/market/news/public';
import { EmptyState } from 'modules/shared/states/EmptyState';
import { LoadingCircle } from 'packages/components/loaders';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer } from 'packages/network';
import { BottomSheetService, Box, Pills } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import {
  K_TRACKING_DOVRA_PAGE_EXPLORE_NEWS_CLICK_ITEM,
  K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_NEWS_TAB,
} from 'packages/tracking/events';
import { useEffect, useState } from 'react';
import { BottomSheetNewsSourceOptions } from './BottomSheetNewsSourceOptions';
import { sourcesOf } from './sources';

/** One source of news at a time. */
export function NewsTab({ isTabActive = true }: { isTabActive?: boolean }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const labels = useQueryArticleLabels();
  // Position in the sorted sources, starting with the first. The empty state also treats 0 as the
  // default: there it just says that there is no news, while for another source it offers a button
  // back to 0.
  const [selectedIndex, choose] = useState(0);
  const sources = labels.data && sourcesOf(labels.data, t);
  const source = sources?.[selectedIndex];
  const tab = source?.title.toLowerCase();
  // Waits for the source's title, so nothing is reported while the labels load. Choosing another
  // source changes the tab name and reports again, as does coming back to this tab.
  useEffect(() => {
    if (isTabActive && tab) logEvent(K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN_NEWS_TAB, { tab });
  }, [isTabActive, tab, logEvent]);

  // Spins only while an answer may still come. If the labels failed, the list is shown without a
  // feed id, and its header holds the error card with the retry.
  if (!sources && !hasNoAnswer(labels)) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center" aria-busy>
        <LoadingCircle />
      </Box>
    );
  }
  // Without sources to choose from there are still the news of all of them.
  return (
    <TokenNewsList
      key={source?.id}
      feedId={source?.id}
      tabName={source?.title}
      trackingEventName={K_TRACKING_DOVRA_PAGE_EXPLORE_NEWS_CLICK_ITEM}
      ListHeaderComponent={
        <Section
          of={{ ...labels, data: sources }}
          failed={(retry) => (
            <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />
          )}
        >
          {(options) => (
            <Box flexDirection="row" px="m" py="s">
              <Pills
                behavior="dropdown"
                onPress={() =>
                  void BottomSheetService.show({
                    // The choice sets the index, which changes the list's key, so the list is
                    // mounted anew and nothing of the old feed, such as its scroll position,
                    // carries over.
                    renderContent: ({ close }) => (
                      <BottomSheetNewsSourceOptions
                        options={options}
                        selectedIndex={selectedIndex}
                        onPress={choose}
                        onClose={close}
                      />
                    ),
                  })
                }
                testID={source?.testID}
              >
                {`Source: ${source?.title}`}
              </Pills>
            </Box>
          )}
        </Section>
      }
      CustomEmptyListComponent={
        selectedIndex === 0 ? (
          <EmptyState title={t('news.empty.latest.title')} text={t('news.empty_state.desc')} />
        ) : (
          <EmptyState
            title={t('news.empty_source.latest.title')}
            button={t('news.empty_source.latest.cta')}
            onPress={() => choose(0)}
          />
        )
      }
    />
  );
}

/*
 * Shows the picked articles on the home screen as a sliding row with dots beneath it. Row and dots
 * are tied both ways: the row reports its index into `page`, which marks a dot, and a press on a
 * dot scrolls the row through its handle.
 */
import { PageIndicatorDots } from 'modules/shared/controls/PageIndicatorDots';
import { useTranslation } from 'packages/i18n';
import { navigationService } from 'packages/navigation';
import { Box, Button } from 'packages/tessel-ui';
import type { CardRowHandle } from 'packages/tessel-ui/cardRow/CardRow';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_ACADEMY_THIS_WEEK_ARTICLE } from 'packages/tracking/events';
import { useRef, useState } from 'react';
import { K_MARGIN_BOTTOM_HOME_SECTION } from '../sectionTypes';
import { Posts } from './Posts';
import { useQueryFeaturedAcademyPosts } from './queries';
import { SliderHead } from './SliderHead';

/** What the academy's editors have picked. */
export function FeaturedAcademySlider() {
  const { t } = useTranslation();
  // Held in a variable because the row and the number of dots both come from this one result;
  // without data the count is 0.
  const posts = useQueryFeaturedAcademyPosts();
  const [page, setPage] = useState(0);
  // Null as long as Posts shows its loading or failed state instead of a row, hence the optional
  // call when a dot is pressed.
  const row = useRef<CardRowHandle>(null);
  return (
    <Box gap="xs" mb={K_MARGIN_BOTTOM_HOME_SECTION}>
      <SliderHead title={t('home.section_title.learn_curated')}>
        <Button
          variant="tertiary"
          height={36}
          onPress={() => void navigationService.navigate('ExploreScreen', { tabIndex: 1 })}
        >
          {t('home.section_title.learn_curated.cta')}
        </Button>
      </SliderHead>
      <Posts
        of={posts}
        event={K_TRACKING_DOVRA_PAGE_HOME_CLICK_ACADEMY_THIS_WEEK_ARTICLE}
        onIndexChange={setPage}
        ref={row}
      />
      <Box alignItems="center" mt="xs">
        <PageIndicatorDots
          totalPage={posts.data?.length ?? 0}
          activePage={page}
          onClickPage={(index) => row.current?.scrollTo(index)}
        />
      </Box>
    </Box>
  );
}

/*
 * Puts a row of beginner articles on the home screen that the customer can close. Whether it is
 * closed comes from the hook alone: the cross calls showClosePopup and changes nothing here, and
 * the section goes once isClosed turns true.
 */
import { useClosableHomeSections } from 'modules/announcements/public';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_LEARN_CRYPTO_INVESTMENT_ARTICLE } from 'packages/tracking/events';
import { K_COMPONENT_TYPE_ACADEMY_SLIDER, K_MARGIN_BOTTOM_HOME_SECTION } from '../sectionTypes';
import { Posts } from './Posts';
import { useQueryAcademyPosts } from './queries';
import { CloseSection, SliderHead } from './SliderHead';

/** First steps with crypto, until the customer puts them away. */
export function AcademySlider() {
  const { isClosed, showClosePopup } = useClosableHomeSections(K_COMPONENT_TYPE_ACADEMY_SLIDER);
  return isClosed ? null : <Open onClose={showClosePopup} />;
}

/**
 * Kept apart from AcademySlider so that the articles' query is mounted with the open section; a
 * closed one doesn't ask for posts.
 */
function Open({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  return (
    <Box gap="xs" mb={K_MARGIN_BOTTOM_HOME_SECTION}>
      <SliderHead title={t('home.section_title.learn')}>
        <CloseSection section={t('home.section_title.learn')} onPress={onClose} />
      </SliderHead>
      <Posts of={useQueryAcademyPosts()} event={K_TRACKING_DOVRA_PAGE_HOME_CLICK_LEARN_CRYPTO_INVESTMENT_ARTICLE} />
    </Box>
  );
}

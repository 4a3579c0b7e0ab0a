/*
 * Shows a closable row of short help articles on the home and opens a pressed one in a web view.
 * Whether the customer has closed the section is settled first, so the query for the entries
 * starts just when there is a row to show. The answer then passes through Section, which picks
 * placeholder shapes, error card or row. Each card asks for its own picture by the media id of its
 * entry, so the titles don't wait for the pictures.
 */
import { useClosableHomeSections } from 'modules/announcements/public';
import { openWebViewScreen } from 'packages/components';
import { AnimatedTouchableCard } from 'packages/components/loaders';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { K_LINK_WEB } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box, Image, Text } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_HOME_CLICK_FAQ_ARTICLE } from 'packages/tracking/events';
import { CloseSection, SliderHead } from '../academy/SliderHead';
import { K_COMPONENT_TYPE_FAQ_SLIDER, K_MARGIN_BOTTOM_HOME_SECTION } from '../sectionTypes';
import { type FAQEntry, useQueryFAQ, useQueryFAQMedia } from './queries';

/**
 * Width and height of a card. The placeholder shapes use it too, so they take the same room as the
 * cards that replace them.
 */
const SIZE = 150;

/** Short answers for newcomers, until the customer puts them away. */
export function FAQList() {
  const { isClosed, showClosePopup } = useClosableHomeSections(K_COMPONENT_TYPE_FAQ_SLIDER);
  return isClosed ? null : <Open onClose={showClosePopup} />;
}

function Open({ onClose }: { onClose: () => void }) {
  const { t } = useTranslation();
  const faq = useQueryFAQ();
  // An empty answer hides the whole section, heading included. The second half does the same for a
  // query that is switched off, as without a help address: no data, no fetch and no error. A
  // failed query is idle too, so without the check of isError the error card would never show.
  if (faq.data?.length === 0 || (!faq.data && faq.fetchStatus === 'idle' && !faq.isError)) return null;
  return (
    <Box gap="xs" mb={K_MARGIN_BOTTOM_HOME_SECTION}>
      <SliderHead title={t('home.section_title.faq')}>
        <CloseSection section={t('home.section_title.faq')} onPress={onClose} />
      </SliderHead>
      <Section
        of={faq}
        loading={<Shapes />}
        failed={(retry) => (
          <Box px="m">
            <ErrorCard title={t('error_message.news.title')} ctaAction={retry} />
          </Box>
        )}
      >
        {(entries) => (
          <CardRow
            data={entries}
            keyExtractor={({ slug }, index) => slug ?? String(index)}
            renderItem={(entry) => <FAQItem faq={entry} />}
            cardWidth={SIZE}
          />
        )}
      </Section>
    </Box>
  );
}

export function FAQItem({ faq }: { faq: FAQEntry }) {
  const { i18n } = useTranslation();
  const { logEvent } = useTracking();
  const { data: picture } = useQueryFAQMedia(faq.featured_media);
  // Every language other than 'en' gets the bahasa title and lang=id.
  const isEnglish = i18n.language === 'en';
  // An entry without a title in this language still gets a card, with an empty line.
  const title = (isEnglish ? faq.english_short_title : faq.bahasa_short_title) ?? '';
  const open = () => {
    // The slug 'first-steps' in English gives K_LINK_WEB followed by /faq/first-steps?lang=en.
    const url = `${K_LINK_WEB}/faq/${faq.slug}?lang=${isEnglish ? 'en' : 'id'}`;
    // Not awaited, so the event below is logged without waiting for the screen.
    void openWebViewScreen(url, title);
    logEvent(K_TRACKING_DOVRA_PAGE_HOME_CLICK_FAQ_ARTICLE, { url });
  };
  return (
    <AnimatedTouchableCard onPress={open}>
      <Box height={SIZE}>
        <Box height={80} bg="canvasSecondary">
          {picture ? <Image source={picture} height={80} contentFit="cover" /> : null}
        </Box>
        <Box flex={1} px="xs" justifyContent="center">
          <Text variant="label12" fontFamily="Inter-SemiBold" textAlign="center" numberOfLines={2}>
            {title}
          </Text>
        </Box>
      </Box>
    </AnimatedTouchableCard>
  );
}

const Shapes = () => (
  <Placeholder>
    <Box flexDirection="row" gap="s" px="m" overflow="hidden">
      {[0, 1, 2].map((card) => (
        <PlaceholderLine key={card} height={SIZE} noMargin style={{ width: SIZE, borderRadius: 8 }} />
      ))}
    </Box>
  </Placeholder>
);

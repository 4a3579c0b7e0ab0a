/*
 * Shows a short row of academy articles about one coin, with a link to the coin's academy page
 * when there are more. The posts query drives everything: Section gets it along with what to draw
 * while loading, after a failure and for the articles. A coin for which no posts query ever starts
 * takes up no room at all.
 */
import { openWebViewScreen } from 'packages/components';
import { Placeholder, PlaceholderLine } from 'packages/components/loaders/Placeholder';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { CardRow } from 'packages/tessel-ui/cardRow/CardRow';
import { AcademySliderItem } from './AcademySliderItem';
import { useQueryMarketAcademyPosts } from './queries';
import { useAcademyAddress } from './useAcademyAddress';

/**
 * With 4 articles all are shown and the link is left out; with 5 the row shows the first 4 and the
 * link appears.
 */
const MOST = 4;
const WIDTH = 200;

/** A few articles about a coin, and the way to the others. */
export function MarketAcademySlider({ currencyGroup }: { currencyGroup: string }) {
  const { t } = useTranslation();
  // This query stays idle until the coin's category is known. While the category loads, or if that
  // request fails, the component therefore draws nothing, neither placeholder nor error.
  const posts = useQueryMarketAcademyPosts({ currencyGroup });
  // Computed even when no link is drawn: it is a hook, so it has to run before the early return
  // below.
  const page = useAcademyAddress(`currency/${currencyGroup}`);
  // Nothing to wait for where the academy knows no such coin.
  if (posts.data === undefined && posts.fetchStatus === 'idle' && !posts.isError) return null;
  return (
    <Section
      of={posts}
      loading={<Shapes />}
      failed={(retry) => (
        <Box px="m">
          <ErrorCard title={t('error_message.news.title')} ctaAction={retry} />
        </Box>
      )}
    >
      {(articles) => (
        <Box gap="s">
          <Text variant="h3" px="m" accessibilityRole="header">
            {t('academy_card.label.learn_in_academy')}
          </Text>
          <CardRow
            data={articles.slice(0, MOST)}
            keyExtractor={({ slug }, index) => slug ?? String(index)}
            renderItem={(article) => <AcademySliderItem item={article} />}
            cardWidth={WIDTH}
          />
          {articles.length > MOST && (
            <Text
              fontFamily="Inter-SemiBold"
              color="productPrimary"
              px="m"
              onPress={() => void openWebViewScreen(page, t('home.section_title.learn'))}
            >
              {t('academy_card.cta')}
            </Text>
          )}
        </Box>
      )}
    </Section>
  );
}

const Shapes = () => (
  <Placeholder style={{ paddingHorizontal: 16 }}>
    <PlaceholderLine height={166} style={{ width: WIDTH, borderRadius: 8 }} noMargin />
  </Placeholder>
);

/*
 * Puts three academy articles on the overview and opens the pressed one in a web view. Articles
 * and categories are separate queries that meet in each row, where an article's category ids are
 * matched with the names. The rows all ask for the categories themselves, but share one cached
 * result under the same query key.
 */
import { parseHtmlEntities } from 'modules/market/academy/public';
import { openWebViewScreen } from 'packages/components/links';
import { useTranslation } from 'packages/i18n';
import { Video } from 'packages/icons';
import { Box, Image, Text, TouchableHighlight, useTheme } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_ACADEMY_DETAILS } from 'packages/tracking/events';
import { SectionHead } from '../SectionHead';
import { type AcademyArticle, useQueryAcademyArticles, useQueryAcademyCategories } from './queries';
import { useAcademyPage } from './useAcademyPage';

/** The academy's three newest articles. */
export function OverviewAcademyPosts({ onPressSeeAllAcademy }: { onPressSeeAllAcademy: () => void }) {
  const { t } = useTranslation();
  // The empty default covers loading and failure too: the heading then stands without rows and
  // shows no error. The order is the server's, as nothing is sorted here before the first three
  // are taken.
  const { data: articles = [] } = useQueryAcademyArticles();
  return (
    <Box mt="xl">
      <SectionHead title={t('discover.header.academy')} onPressSeeAll={onPressSeeAllAcademy} />
      {articles.slice(0, 3).map((article) => (
        <Article key={article.id} of={article} />
      ))}
    </Box>
  );
}

/**
 * Either a video address or an embedded frame in the text makes it a video. The pattern needs a
 * space before `src`, so `<iframe width="5" src="x">` counts and `<iframe data-src="x">` doesn't.
 */
const isVideo = ({ acf, content }: AcademyArticle) =>
  Boolean(acf?.youtube_url) || /<iframe[^>]*\ssrc\s*=/i.test(content?.rendered ?? '');

function Article({ of: article }: { of: AcademyArticle }) {
  const { colors } = useTheme();
  const { logEvent } = useTracking();
  const { data: categories = [] } = useQueryAcademyCategories();
  const url = useAcademyPage(`post/${article.slug}`);
  // The empty object stands in for a missing picture, so both sizes are simply undefined then.
  // Below, `||` also passes over an empty address and goes on to the medium size.
  const { medium_large, medium } = article.better_featured_image?.media_details.sizes ?? {};
  const picture = medium_large?.source_url || medium?.source_url;
  // The order of the category list decides, not that of the article: with categories 3 and 7 in
  // the list, an article with [7, 3] gets the name of 3. While the categories are missing, or none
  // matches, the subject stays empty.
  const subject = categories.find(({ id }) => article.categories.includes(id))?.name ?? '';
  const open = () => {
    logEvent(K_TRACKING_DOVRA_PAGE_DISCOVER_OVERVIEW_CLICK_ACADEMY_DETAILS);
    void openWebViewScreen(url);
  };
  return (
    <TouchableHighlight
      accessibilityRole="link"
      flexDirection="row"
      alignItems="center"
      gap="s"
      px="m"
      py="s"
      borderRadius="none"
      borderBottomWidth={1}
      borderColor="outline"
      onPress={open}
    >
      <Box width={84} height={84} borderRadius="xs" overflow="hidden" bg="canvasSecondary">
        {picture ? <Image source={picture} width={84} height={84} contentFit="cover" /> : null}
      </Box>
      <Box flex={1} gap="xxs">
        <Text variant="label14" fontFamily="Inter-SemiBold" numberOfLines={3}>
          {parseHtmlEntities(article.title.rendered)}
        </Text>
        <Box flexDirection="row" alignItems="center" gap="xxxs">
          {isVideo(article) && <Video width={16} height={16} color={colors.inkTertiary} aria-hidden />}
          <Text variant="label12" color="inkTertiary">
            {`${isVideo(article) ? 'Video • ' : ''}${subject}`}
          </Text>
        </Box>
      </Box>
    </TouchableHighlight>
  );
}

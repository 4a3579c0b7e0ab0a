/*
 * Puts a heading above a query for campaigns and lets Section choose between a placeholder, an
 * error card that can retry, and the banners. The heading stands outside Section, so it shows in
 * each of these states. The list gets no isReported, so views and presses of these banners aren't
 * told to the messaging service.
 */
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import type { QueryState } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { type Campaign, CampaignItemPlaceholder, CampaignList } from './CampaignList';

/** Campaigns below a heading. */
export function CampaignSection({
  title,
  of: campaigns,
  ...props
}: BoxProps & { title: string; of: QueryState<Campaign[]> }) {
  const { t } = useTranslation();
  return (
    <Box gap="s" {...props}>
      <Text variant="h3" px="m" accessibilityRole="header">
        {title}
      </Text>
      <Section
        of={campaigns}
        loading={
          <Box px="m">
            <CampaignItemPlaceholder />
          </Box>
        }
        failed={(retry) => (
          <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ marginHorizontal: 16 }} />
        )}
      >
        {(data) => <CampaignList data={data} />}
      </Section>
    </Box>
  );
}

import { CampaignItemPlaceholder, CampaignList } from 'modules/announcements/public';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import { useQueryStakingCampaigns } from '../content';

/** What is going on for those who stake; nothing, and no room for it, while that is nothing. */
export function StakingCampaignList() {
  const { t } = useTranslation();
  const campaigns = useQueryStakingCampaigns();
  const data = campaigns.data?.map(({ id = '', url, banner }) => ({ id, url, image: banner.url }));
  if (data?.length === 0) return null;
  return (
    <Box gap="s">
      <Text variant="h3" px="m" accessibilityRole="header">
        {t('dvq.landing.extra_benefits.title')}
      </Text>
      <Section
        of={{ ...campaigns, data }}
        loading={
          <Box px="m">
            <CampaignItemPlaceholder />
          </Box>
        }
        failed={(retry) => (
          <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ marginHorizontal: 16 }} />
        )}
      >
        {(known) => <CampaignList data={known} />}
      </Section>
    </Box>
  );
}

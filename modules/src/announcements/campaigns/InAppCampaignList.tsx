import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { useTranslation } from 'packages/i18n';
import { hasNoAnswer } from 'packages/network';
import { Box, Text } from 'packages/tessel-ui';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { useQueryInAppCampaigns } from '../cards/queries';
import { CampaignItemPlaceholder, CampaignList } from './CampaignList';

/** What the exchange advertises in an area of the app; nothing, and no room for it, most of the time. */
export function InAppCampaignList({ mode, ...props }: BoxProps & { mode: string }) {
  const { t } = useTranslation();
  const campaigns = useQueryInAppCampaigns(mode);
  // Most areas have none: shapes would only flash up.
  if (!campaigns.data?.length && !hasNoAnswer(campaigns)) return null;
  return (
    <Box gap="s" {...props}>
      <Text variant="h3" px="m" accessibilityRole="header">
        {t('home.section_title.marketing')}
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

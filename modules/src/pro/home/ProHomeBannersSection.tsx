import { useQueryInAppCampaigns } from 'modules/announcements/cards/public';
import { CampaignItemPlaceholder, CampaignList, InAppAnnouncementList } from 'modules/announcements/public';
import { K_APP_ANNOUNCEMENT_PRO_HOME_SCREEN } from 'modules/pro/core/public';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { Section } from 'packages/components/states/Section';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';

/** As tall as the banners with their dots, so that no market slips away from under a finger. */
const loading = (
  <Box px="m" pt="m" pb="xxxl">
    <CampaignItemPlaceholder />
  </Box>
);

/** What the exchange has to say in Pro, and what it advertises there. */
export function ProHomeBannersSection() {
  const { t } = useTranslation();
  return (
    <>
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_PRO_HOME_SCREEN} />
      <Section
        of={useQueryInAppCampaigns(FeaturesSwitcherMode.PRO)}
        loading={loading}
        failed={(retry) => <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />}
      >
        {(campaigns) => (
          <Box py="m">
            <CampaignList data={campaigns} isReported />
          </Box>
        )}
      </Section>
    </>
  );
}

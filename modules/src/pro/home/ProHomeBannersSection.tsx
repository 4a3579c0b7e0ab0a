import { useQueryInAppCampaigns } from 'modules/announcements/cards/public';
import { CampaignList, InAppAnnouncementList } from 'modules/announcements/public';
import { K_APP_ANNOUNCEMENT_PRO_HOME_SCREEN } from 'modules/pro/core/public';
import { ErrorCard } from 'packages/components/states/ErrorCard';
import { useRetry } from 'packages/components/states/useRetry';
import { FeaturesSwitcherMode } from 'packages/config/constants';
import { useTranslation } from 'packages/i18n';
import { Box } from 'packages/tessel-ui';

/** What the exchange has to say in Pro, and what it advertises there; no room for either most of the time. */
export function ProHomeBannersSection() {
  const { t } = useTranslation();
  const campaigns = useQueryInAppCampaigns(FeaturesSwitcherMode.PRO);
  const { hasFailed, retry } = useRetry(campaigns);
  return (
    <>
      <InAppAnnouncementList screen={K_APP_ANNOUNCEMENT_PRO_HOME_SCREEN} />
      {hasFailed && <ErrorCard title={t('error_message.news.title')} ctaAction={retry} style={{ margin: 16 }} />}
      {campaigns.data?.length ? (
        <Box py="m">
          <CampaignList data={campaigns.data} isReported />
        </Box>
      ) : null}
    </>
  );
}

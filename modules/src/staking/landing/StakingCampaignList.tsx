import { CampaignSection } from 'modules/announcements/public';
import { useTranslation } from 'packages/i18n';
import { useQueryStakingCampaigns } from '../content';

/** What is going on for those who stake; nothing, and no room for it, while that is nothing. */
export function StakingCampaignList() {
  const { t } = useTranslation();
  const campaigns = useQueryStakingCampaigns();
  const data = campaigns.data?.map(({ id = '', url, banner }) => ({ id, url, image: banner.url }));
  if (data?.length === 0) return null;
  return <CampaignSection title={t('dvq.landing.extra_benefits.title')} of={{ ...campaigns, data }} />;
}

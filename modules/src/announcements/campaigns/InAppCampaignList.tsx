import { useTranslation } from 'packages/i18n';
import { hasNoAnswer } from 'packages/network';
import type { BoxProps } from 'packages/tessel-ui/Box';
import { useQueryInAppCampaigns } from '../cards/queries';
import { CampaignSection } from './CampaignSection';

/** What the exchange advertises in an area of the app; nothing, and no room for it, most of the time. */
export function InAppCampaignList({ mode, ...props }: BoxProps & { mode: string }) {
  const { t } = useTranslation();
  const campaigns = useQueryInAppCampaigns(mode);
  // Most areas have none: shapes would only flash up.
  if (!campaigns.data?.length && !hasNoAnswer(campaigns)) return null;
  return <CampaignSection title={t('home.section_title.marketing')} of={campaigns} {...props} />;
}

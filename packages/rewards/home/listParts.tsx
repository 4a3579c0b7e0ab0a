import { useTranslation } from 'packages/i18n';
import { Text } from 'packages/tessel-ui';
import type { RewardCampaign } from '../campaigns/api';
import { SkeletonLoadingCampaignCard } from '../card/SkeletonLoadingCampaignCard';

export const skeletons = (count: number) =>
  Array.from({ length: count }, (_, place) => <SkeletonLoadingCampaignCard key={place} />);

/** What every long list of campaigns shows while it loads. */
export const listStates = { loading: skeletons(2), loadingMore: skeletons(1) };

/** Its last card ends clear of the edge. */
export const campaignList = {
  keyExtractor: ({ campaign_id }: RewardCampaign) => String(campaign_id),
  contentContainerStyle: { padding: 16, paddingBottom: 100 },
  removeClippedSubviews: true,
};

export function NoCampaigns() {
  const { t } = useTranslation();
  return (
    <Text variant="label12" color="inkSecondary" textAlign="center" py="m">
      {t('reward.label.empty_reward')}
    </Text>
  );
}

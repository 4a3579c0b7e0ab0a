/*
 * Keeps the claim button disabled behind a running clock until the campaign has begun, then turns
 * it into a normal claim button. The clock comes from `useCountdown`, while the claim and its busy
 * state belong to the parent.
 */
import { useTranslation } from 'packages/i18n';
import { Button } from 'packages/tessel-ui';
import { useCountdown } from '../card/useCountdown';

type Props = { campaignStartDate: string; isClaiming: boolean; onPress: () => void };

/** Opens at the very second at which the campaign begins. */
export function CampaignCountdownButton({ campaignStartDate, isClaiming, onPress }: Props) {
  const { t } = useTranslation();
  const { seconds, formattedMinutes, formattedSeconds } = useCountdown(campaignStartDate);
  // Zero still counts as waiting; the button opens once the count falls below it.
  const hasBegun = seconds < 0;
  return (
    <Button disabled={!hasBegun} loading={isClaiming} onPress={onPress} testID="btn-claim">
      {hasBegun
        ? t('reward.cta.claim_now')
        : t('reward.cta.upcoming.claim', { countdown: `${formattedMinutes}:${formattedSeconds}` })}
    </Button>
  );
}

/*
 * Shows up to two dates of a campaign side by side, with captions that depend on its type.
 * `datesOf` picks caption and date pairs and drops those without a usable date, and the component
 * formats the rest in the customer's language.
 */
import { useTranslation } from 'packages/i18n';
import { Box, Text } from 'packages/tessel-ui';
import type { RewardCampaign } from '../campaigns/api';
import { formatMoment, isDate } from '../campaigns/dates';
import { useLanguage } from '../campaigns/useLanguage';

/** What a customer has to keep in mind of a campaign, by the key of its caption. */
function datesOf(campaign: RewardCampaign): [caption: string, date: string][] {
  const { type, is_raffle, campaign_start_date, redeem_coupon_end_date, coupon_valid_end_date } = campaign;
  const claimUntil = is_raffle ? 'reward.label.enter_before' : 'reward.label.claim_before';
  // An upcoming campaign shows when it starts; the others show the claim deadline and the end of
  // validity. Once redeemed, the deadline is set to undefined so that the filter removes it, which
  // leaves `valid_until` alone.
  const dates: [caption: string, date: string | undefined][] =
    type === 'upcoming'
      ? [['reward.label.detail.avail_on', campaign_start_date]]
      : [
          [claimUntil, type === 'redeemed' ? undefined : redeem_coupon_end_date],
          ['reward.label.valid_until', coupon_valid_end_date],
        ];
  // The type guard also tells the compiler that the dates left are strings.
  return dates.filter((entry): entry is [string, string] => isDate(entry[1]));
}

export function CampaignDates({ campaign }: { campaign: RewardCampaign }) {
  const { t } = useTranslation();
  const language = useLanguage();
  const dates = datesOf(campaign);
  // Without dates no empty row is drawn, so the parent's gap is not spent on one.
  if (!dates.length) return null;
  return (
    <Box flexDirection="row">
      {dates.map(([caption, date]) => (
        <Box key={caption} width="50%" pr="xs">
          <Text variant="label12" color="inkTertiary">
            {t(caption)}
          </Text>
          <Text fontFamily="Inter-SemiBold" mt="xxxs">
            {formatMoment(date, language)}
          </Text>
        </Box>
      ))}
    </Box>
  );
}

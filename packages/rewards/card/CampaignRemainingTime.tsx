/*
 * Shows how long a campaign is still to come or can still be claimed. A date at least a day away
 * gives a fixed text, worked out anew at each render; a nearer one hands over to a ticking
 * countdown, which has the campaign read again once it runs out.
 */
import { useAskUntil } from 'packages/network';
import { MarkedText } from 'packages/tessel-ui';
import type { RewardCampaign } from '../campaigns/api';
import { formatDay, isDate } from '../campaigns/dates';
import { useRefreshCampaign } from '../campaigns/queries';
import { useLanguage } from '../campaigns/useLanguage';
import { useCountdown } from './useCountdown';

const DAY_MS = 86_400_000;

type TimeProps = { i18nKey: string; values: Record<string, string | number> };

const TimeText = (props: TimeProps) => <MarkedText {...props} marks={['plain', 'strong']} variant="label12" />;

type Props = {
  campaignId: number | string;
  /** When it opens, or until when it can be claimed. */
  targetDate: string | undefined;
  type: RewardCampaign['type'];
};

/** Whole days are counted; on the last one a clock runs. */
export function CampaignRemainingTime({ campaignId, targetDate, type }: Props) {
  // Stands before the early return, as hooks must run in the same order on every render.
  const language = useLanguage();
  if (!isDate(targetDate)) return null;
  const isUpcoming = type === 'upcoming';
  // Part days are cut off: 47 hours give 1 and are told in days, 23 hours give 0 and start the
  // clock. A date that has passed gives 0 or less and takes the clock's way too, which leads to
  // the refresh.
  const days = Math.trunc((Date.parse(targetDate) - Date.now()) / DAY_MS);
  if (days < 1) {
    const i18nKey = isUpcoming ? 'reward.label.avail_in' : 'reward.label.ends_in_countdown';
    return <CampaignCountdown campaignId={campaignId} i18nKey={i18nKey} targetDate={targetDate} />;
  }
  return isUpcoming ? (
    <TimeText i18nKey="reward.label.avail_on" values={{ date: formatDay(targetDate, language) }} />
  ) : (
    <TimeText i18nKey="reward.label.ends_in" values={{ count: days }} />
  );
}

type CountdownProps = { campaignId: number | string; i18nKey: string; targetDate: string };

export function CampaignCountdown({ campaignId, i18nKey, targetDate }: CountdownProps) {
  const { seconds, formattedHours, formattedMinutes, formattedSeconds } = useCountdown(targetDate);
  // At exactly 0 the clock still reads 00:00:00; one millisecond later seconds is -1 and the text
  // goes.
  const isOver = seconds < 0;
  const refresh = useRefreshCampaign();
  useAskUntil(isOver, () => refresh(campaignId));
  if (isOver) return null;
  const countdown = [formattedHours, formattedMinutes, formattedSeconds].join(':');
  return <TimeText i18nKey={i18nKey} values={{ countdown }} />;
}

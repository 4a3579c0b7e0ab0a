import { useMemo } from 'react';
import type { RewardCampaign } from '../campaigns/api';

const MINUTE_MS = 60_000;

/** In the last minutes before a campaign begins a clock stands in place of the reminder. */
export const MINUTES_OF_COUNTDOWN = 5;

/** Whole minutes until a campaign begins, as it was when the campaign was read. */
export const useMinutesToStart = ({ campaign_start_date = '' }: RewardCampaign): number =>
  useMemo(() => Math.trunc((Date.parse(campaign_start_date) - Date.now()) / MINUTE_MS), [campaign_start_date]);

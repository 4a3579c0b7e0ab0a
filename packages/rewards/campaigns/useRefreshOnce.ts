import { useEffect, useEffectEvent } from 'react';
import { useRefreshCampaign } from './queries';

/** Reads a campaign again as soon as something about it is over: it no longer stands as it was told. */
export function useRefreshOnce(campaignId: number | string, isOver: boolean): void {
  const refreshCampaign = useRefreshCampaign();
  const refresh = useEffectEvent(() => void refreshCampaign(campaignId));
  useEffect(() => {
    if (isOver) refresh();
  }, [isOver]);
}

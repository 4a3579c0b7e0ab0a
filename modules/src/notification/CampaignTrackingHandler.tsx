import { getInitialAddress } from 'packages/platform/addresses';
import { attribution } from 'packages/platform/attribution';
import { messaging } from 'packages/platform/messaging';
import { AppAsyncStorage } from 'packages/storage';
import { BrazeAnalytics, type TrackingAdapter, useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_FIRST_DAY_OPEN_APP_OPEN, K_TRACKING_DOVRA_FIRST_INSTALL } from 'packages/tracking/events';
import { useEffect } from 'react';
import { campaignOf } from './campaignOf';

const IS_NOT_FIRST_INSTALL = 'is_not_first_install';
const FIRST_DAY_APP_OPEN = 'first_day_app_open';

/** Tells which advertisement led to this installation, whenever the attribution service finds out. */
async function reportAttribution(): Promise<void> {
  await messaging.getDeviceId();
  attribution.onInstallData(({ af_status, campaign, media_source }) => {
    void BrazeAnalytics.logBrazeEvent('Install Attribution', { af_status, campaign, media_source });
  });
}

async function reportStart(tracking: TrackingAdapter): Promise<void> {
  const [isNotFirstInstall, link] = await Promise.all([AppAsyncStorage.get(IS_NOT_FIRST_INSTALL), getInitialAddress()]);
  const campaign = campaignOf(link);
  if (!isNotFirstInstall) {
    reportAttribution().catch(() => {});
    tracking.logEvent(K_TRACKING_DOVRA_FIRST_INSTALL, campaign);
    await AppAsyncStorage.set(IS_NOT_FIRST_INSTALL, 'true');
  }

  const last = await AppAsyncStorage.get(FIRST_DAY_APP_OPEN);
  const now = new Date();
  if (!last || new Date(last).toDateString() !== now.toDateString()) {
    tracking.logEvent(K_TRACKING_DOVRA_FIRST_DAY_OPEN_APP_OPEN, campaign);
    await AppAsyncStorage.set(FIRST_DAY_APP_OPEN, now.toISOString());
  }
}

/** Reports the first start of an installation and the first of each day, with the campaign that led to it. */
export default function CampaignTrackingHandler() {
  const tracking = useTracking();
  // A start that could not be reported leaves no mark, so the next one tries again.
  useEffect(() => void reportStart(tracking).catch(() => {}), [tracking]);
  return null;
}

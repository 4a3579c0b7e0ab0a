import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { pushMessaging } from 'packages/platform/messaging/push';
import { SnackbarService } from 'packages/tessel-ui';
import { useRef } from 'react';
import type { CampaignReminder, RewardCampaign } from '../campaigns/api';
import { useMutateRemindCampaign } from './useMutateRemindCampaign';

export const K_REWARD_REMIND_CAMPAIGN_STATUS = { FAILED: 'failed', SKIPPED: 'skipped', SUCCESS: 'success' } as const;
type Outcome = (typeof K_REWARD_REMIND_CAMPAIGN_STATUS)[keyof typeof K_REWARD_REMIND_CAMPAIGN_STATUS];

/**
 * Whether this device may show notifications, which it asks for where it can. Browsers get none: there the reminder goes to
 * the customer's phone.
 */
async function isReachable(): Promise<boolean> {
  const isAllowed = (status: string) => ['granted', 'limited', 'unavailable'].includes(status);
  const { status } = await pushMessaging.checkPermission();
  if (isAllowed(status) || status === 'blocked') return isAllowed(status);
  return isAllowed((await pushMessaging.requestPermission()).status);
}

type Campaign = { campaignId: number | string; isSubscribeReminder: boolean; type: RewardCampaign['type'] };

/** Turns the reminder of a campaign on or off, and says what came of it. A guest is asked to log in, without an outcome. */
export function useHandleCampaignReminder() {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const { mutateAsync: remind, isPending } = useMutateRemindCampaign();
  // The next press may come before the button is drawn as busy.
  const isBusy = useRef(false);

  const change = async (reminder: CampaignReminder): Promise<Outcome> => {
    const isOn = reminder.action === 'subscribe';
    if (isOn && !(await isReachable())) {
      SnackbarService.show({ description: t('reward.snackbar.reminder_allow') });
      return 'failed';
    }
    await remind(reminder);
    const description = t(isOn ? 'reward.snackbar.reminder_on' : 'reward.snackbar.reminder_off');
    SnackbarService.show({ description, actionText: 'OK' });
    return 'success';
  };

  const handleCampaignReminder = async (campaign: Campaign): Promise<Outcome | undefined> => {
    const { campaignId, isSubscribeReminder, type } = campaign;
    if (type === 'upcoming' && !isLoggedIn) {
      NavigationService.navigate('LoginScreen');
      return undefined;
    }
    if (isBusy.current) return 'skipped';
    isBusy.current = true;
    try {
      return await change({ action: isSubscribeReminder ? 'unsubscribe' : 'subscribe', campaignId });
    } catch {
      SnackbarService.show({ type: 'danger', description: t('reward.snackbar.reminder_fail') });
      return 'failed';
    } finally {
      isBusy.current = false;
    }
  };
  return { handleCampaignReminder, isProcessing: isPending };
}

import { useNavigation } from '@react-navigation/native';
import { analytics } from 'packages/platform/analytics';
import { BottomSheetService, SnackbarService } from 'packages/tessel-ui';
import type { RewardCampaign } from '../campaigns/api';
import {
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLAIM_REWARDS_ACTIVATE_REMINDER,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLAIM_REWARDS_DEACTIVATE_REMINDER,
} from '../events';
import { CampaignReminderBottomSheet } from '../reminder/CampaignReminderBottomSheet';
import { useHandleCampaignReminder } from '../reminder/useHandleCampaignReminder';

/** The bell of a card says what it has done, and asks before it does the contrary. */
export function useCardReminder({ campaign_id, is_subscribe_reminder = false, type }: RewardCampaign) {
  const { handleCampaignReminder, isProcessing } = useHandleCampaignReminder();
  const navigation = useNavigation();

  /** For product analytics alone. */
  const change = async (event: string) => {
    const campaign = { campaignId: campaign_id, isSubscribeReminder: is_subscribe_reminder, type };
    const isDone = (await handleCampaignReminder(campaign)) === 'success';
    if (isDone) analytics.track(event, { campaignID: campaign_id });
    return isDone;
  };
  const turnOn = async () => {
    const isDone = await change(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLAIM_REWARDS_ACTIVATE_REMINDER);
    // On another page, which may be an order by now, the message alone will do.
    if (!isDone || !navigation.isFocused()) return;
    // The sheet says the same, and more.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    void BottomSheetService.show({
      renderContent: ({ close }) => <CampaignReminderBottomSheet close={close} isSubscribe />,
    });
  };
  const turnOff = () => change(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLAIM_REWARDS_DEACTIVATE_REMINDER);
  const askToTurnOff = () =>
    void BottomSheetService.show({
      renderContent: ({ close }) => (
        <CampaignReminderBottomSheet close={close} handleTurnOffReminder={turnOff} isSubscribe={false} />
      ),
    });
  return { turnOn: () => void turnOn(), askToTurnOff, isProcessing };
}

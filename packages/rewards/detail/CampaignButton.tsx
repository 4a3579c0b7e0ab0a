/*
 * Picks the button that fits the state of a campaign and carries out what it does. An upcoming
 * campaign gets a countdown or a reminder switch, one without coupons a disabled button, and the
 * others a claim button. Claiming sends guests to the login screen; for others it opens a sheet,
 * and that sheet runs the request and closes itself afterwards. The countdown and claim buttons
 * share the claim and its busy state from `useClaim`, while the reminder has a request of its own.
 */
import { useAuth } from 'packages/auth';
import { useTranslation } from 'packages/i18n';
import { NavigationService } from 'packages/navigation/checkedNavigationService';
import { BottomSheetService, Button, SnackbarService } from 'packages/tessel-ui';
import { useTracking } from 'packages/tracking';
import type { RewardCampaign } from '../campaigns/api';
import { useLanguage } from '../campaigns/useLanguage';
import {
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_REDEEM_BUTTON,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_REWARDS_DETAILS_ACTIVATE_REMINDER,
  K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_REWARDS_DETAILS_DEACTIVATE_REMINDER,
} from '../events';
import { useHandleCampaignReminder } from '../reminder/useHandleCampaignReminder';
import { CampaignCountdownButton } from './CampaignCountdownButton';
import { ClaimingVoucherBottomSheet } from './ClaimingVoucherBottomSheet';
import { MINUTES_OF_COUNTDOWN } from './minutesToStart';
import { useMutateClaimCampaign } from './useMutateClaimCampaign';

type Props = {
  campaign: RewardCampaign;
  /** Minutes until a campaign starts that is upcoming. */
  minutesToStart: number;
};

/** The one thing to do with a campaign: claim it or enter it, or wait for it. */
export function CampaignButton({ campaign, minutesToStart }: Props) {
  const { t } = useTranslation();
  const { isLoggedIn } = useAuth();
  const { claim, isClaiming } = useClaim(campaign);
  const { type, coupon_available, is_raffle, campaign_start_date = '' } = campaign;

  // With 3 minutes left the countdown shows, with 30 the reminder. A missing start date makes the
  // minutes NaN, which is not below the limit, so the reminder shows then too.
  if (type === 'upcoming') {
    return minutesToStart < MINUTES_OF_COUNTDOWN ? (
      <CampaignCountdownButton campaignStartDate={campaign_start_date} isClaiming={isClaiming} onPress={claim} />
    ) : (
      <ReminderButton campaign={campaign} />
    );
  }
  // Comes before the locked case below, so a locked campaign without coupons also reads as out of
  // stock.
  if (!coupon_available) {
    return (
      <Button disabled buttonColor="inkTertiary" testID="btn-claim">
        {t('reward.cta.claim_stock')}
      </Button>
    );
  }
  // A locked campaign disables the button for logged-in customers only. A guest can still press it
  // and is taken to the login screen by `claim`.
  return (
    <Button
      buttonColor="primaryPrimary"
      disabled={isLoggedIn && type === 'locked'}
      loading={isClaiming}
      onPress={claim}
      testID="btn-claim"
    >
      {t(is_raffle ? 'reward.cta.enter_now' : 'reward.cta.claim_now')}
    </Button>
  );
}

function useClaim({ campaign_id, is_raffle, title }: RewardCampaign) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { isLoggedIn } = useAuth();
  const language = useLanguage();
  const id = String(campaign_id);
  const { mutateAsync, isPending } = useMutateClaimCampaign(id);

  // Handed to the sheet as its `mutateAsync`. The sheet closes half a second after this promise
  // settles, whether or not the claim succeeded.
  const claimHere = async () => {
    const { is } = await mutateAsync();
    // Any outcome but `done` leaves the page as it is and shows no success message.
    if (is !== 'done') return;
    // Replaces the page rather than stacking another, so that going back does not lead to the page
    // as it stood before the claim.
    NavigationService.replace('CampaignDetailScreen', { id, language });
    const description = t(is_raffle ? 'reward.snackbar.success_entry' : 'reward.snackbar.success_claim');
    SnackbarService.show({ type: 'success', description });
  };
  const claim = () => {
    if (!isLoggedIn) return NavigationService.navigate('LoginScreen');
    // Logged before the request is made, so it counts presses and not successful claims.
    logEvent(K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_REDEEM_BUTTON, { campaignID: id });
    // Showing the sheet is what starts the claim: its effect calls `claimHere` once when it
    // mounts.
    return void BottomSheetService.show({
      renderContent: ({ close }) => <ClaimingVoucherBottomSheet close={close} mutateAsync={claimHere} title={title} />,
    });
  };
  return { claim, isClaiming: isPending };
}

function ReminderButton({ campaign }: { campaign: RewardCampaign }) {
  const { t } = useTranslation();
  const { logEvent } = useTracking();
  const { handleCampaignReminder, isProcessing } = useHandleCampaignReminder();
  const { campaign_id: campaignId, is_subscribe_reminder: isOn = false, type } = campaign;
  // Passes on the present state of the reminder, not the wanted one. Nothing is logged unless the
  // handler answers `success`.
  const change = async () => {
    if ((await handleCampaignReminder({ campaignId, isSubscribeReminder: isOn, type })) !== 'success') return;
    // `isOn` is still the value from before the press, so true here means that the reminder has
    // just been switched off.
    const event = isOn
      ? K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_REWARDS_DETAILS_DEACTIVATE_REMINDER
      : K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_REWARDS_DETAILS_ACTIVATE_REMINDER;
    logEvent(event, { campaignID: String(campaignId) });
  };
  const color = isOn ? 'alertDanger' : 'productPrimary';
  return (
    <Button
      variant="secondary"
      borderColor={color}
      textColor={color}
      loading={isProcessing}
      onPress={() => void change()}
      testID="btn-campaign-reminder"
    >
      {t(isOn ? 'reward.cta.reminder_off' : 'reward.cta.reminder_on')}
    </Button>
  );
}

// The reward page
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_MY_REWARDS_PAGE = 'Page - Redeem Rewards: View My Rewards Page';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_CLAIM_REWARDS_PAGE =
  'Page - Redeem Rewards: View Claim Rewards Page';

// My rewards
export const K_TRACKING_DOVRA_REDEEM_REWARDS_CLICK_MY_REWARDS_ITEMS =
  'Page - Redeem Rewards (My Rewards): Click My Rewards Items';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_AVAILABLE_REWARDS_BUTTON =
  'Page - Redeem Rewards (My Rewards): Click See Available Rewards Button';
/**
 * Shares its action with the Rewards Details event further down; the part in brackets tells the
 * two places apart.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_COPY_VIEW_ALL_BUTTON =
  'Page - Redeem Rewards (My Rewards): Click Copy/View All Button';

// What can be claimed
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_AVAILABLE_REWARDS_ITEM =
  'Page - Redeem Rewards (Claim Rewards): Click Available Rewards Item';
/**
 * Logged by the claim tab as its full list opens. The upcoming section has no such event.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_ALL_AVAILABLE_REWARDS_BUTTON =
  'Page - Redeem Rewards (Claim Rewards): Click See All Available Rewards Button';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_SEE_ALL_LOCKED_REWARDS_BUTTON =
  'Page - Redeem Rewards (Claim Rewards): Click See All Locked Rewards Button';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLAIM_REWARDS_ACTIVATE_REMINDER =
  'Page - Redeem Rewards (Claim Rewards): Activate Reminder';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLAIM_REWARDS_DEACTIVATE_REMINDER =
  'Page - Redeem Rewards (Claim Rewards): Deactivate Reminder';

// A campaign
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_REWARDS_DETAILS_PAGE =
  'Page - Redeem Rewards: View Rewards Details Page';
/**
 * Sent in place of the details page view, not in addition to it, and without a campaign status.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_VIEW_UPCOMING_CAMPAIGN =
  'Page - Redeem Rewards: View Upcoming Campaign';
/**
 * Marks a press by a logged-in customer, before the outcome of the claim is known. Guests are sent
 * to the login screen without it.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_CLICK_REDEEM_BUTTON =
  'Page - Redeem Rewards (Rewards Details): Click Redeem Button';
/**
 * Passed by the detail page to `VoucherClipboard` along with the claimed codes.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_DETAILS_CLICK_COPY_VIEW_ALL_BUTTON =
  'Page - Redeem Rewards (Rewards Details): Click Copy/View All Button';
/**
 * Logged once the change has succeeded, as is its counterpart below, so failed attempts leave no
 * trace in these two.
 */
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_REWARDS_DETAILS_ACTIVATE_REMINDER =
  'Page - Redeem Rewards (Rewards Details): Activate Reminder';
export const K_TRACKING_DOVRA_PAGE_REDEEM_REWARDS_REWARDS_DETAILS_DEACTIVATE_REMINDER =
  'Page - Redeem Rewards (Rewards Details): Deactivate Reminder';

/**
 * Holds the texts of tracking events for the DCA pages as constants, so that whoever logs one uses
 * the exact same wording. The text is what identifies an event: renaming a constant changes
 * nothing outside the code, while editing its string makes it a different event.
 */
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_HOMEPAGE = 'Page - DCA (DCA Main Page): View homepage';
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_DCA_SINGLE_SCHEDULE =
  'Page - DCA (DCA Main Page): View My DCA Single Schedule';
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_BASKET_DCA_SCHEDULE =
  'Page - DCA (DCA Main Page): View My Basket DCA Schedule';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_CREATE_NEW_DCA = 'Page - DCA (DCA Main Page): Click Create New DCA';
export const K_TRACKING_DOVRA_PAGE_DCA_CHOOSE_ASSET = 'Page - DCA (DCA Asset Page): Choose Asset';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_WITH_ASSET =
  'Page - DCA (DCA Asset Page): Click Continue with Asset';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_WITH_MULTIPLE_ASSET =
  'Page - DCA (DCA Asset Page): Click Continue with multiple Asset';
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_DCA_ASSET_ALLOCATION_PAGE =
  'Page - DCA (Set Allocation): Asset Allocation Page';
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONTINUE_ASSET_ALLOCATION = 'Page - DCA (Set Allocation): Click Continue';
/** Logged for a basket; its text and that of the next one read as if they had changed places. */
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_CONFIRMATION_PAGE =
  'Page - DCA (Confirm Create DCA): View Confirmation Page';
/** Logged for a plan of one asset. */
export const K_TRACKING_DOVRA_PAGE_DCA_VIEW_CONFIRMATION_BASKET_DCA_PAGE =
  'Page - DCA (Confirmation page): Page Confirmation View Basket DCA';
/**
 * Logged when confirm is pressed for more than one asset, whether the plan is created or changed,
 * and before the outcome is known.
 */
export const K_TRACKING_DOVRA_PAGE_DCA_CLICK_CONFIRMATION_BASKET_DCA =
  'Page - DCA (Confirmation page): Click Confirmation Basket DCA';
/**
 * The detail page logs this for more than one asset; its counterpart for the rest comes from the
 * shared tracking events.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_DCA_BASKET_DETAIL_SCREEN = 'Page - DCA Basket Detail: Basket DCA Detail Screen';

// What the analytics hear of the browser. Addresses go there by their host alone: some links carry a secret.
export const K_TRACKING_DOVRA_WEB3_PAGE_VIEW_WEB3_IN_APP_BROWSER_TAB = 'Page View - Web3 In App Browser Tab';
export const K_TRACKING_DOVRA_WEB3_END_PAGE_VIEW_WEB3_IN_APP_BROWSER_TAB = 'End Page View - Web3 In App Browser Tab';
export const K_TRACKING_DOVRA_WEB3_VIEW_BROWSER_PAGE = 'Web3 - View Browser Page';
export const K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_VISIT_SITE = 'Web3 - In App Browser Visit Site';
export const K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_CLICK_ADS_BANNER = 'Web3 - In App Browser Click Ads Banner';
export const K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_VIEW_ADS_BANNER = 'Web3 - In App Browser View Ads Banner';
export const K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_FAILED_TO_OPEN_SITE = 'Web3 - In App Browser Failed to Open Site';
export const K_TRACKING_DOVRA_WEB3_IN_APP_BROWSER_BLOCKED_SITE = 'Web3 - In App Browser Blocked Site';

/** The code of the last referral link that was opened on this device. It waits for the next sign-up. */
export const K_ASYNC_STORAGE_DEEPLINK_REFERRER_V2_CODE = '_deeplink_referrer_v2_code';

import { defaultKVStore } from 'packages/storage';

const K_STORAGE_KEY_IS_REFERRAL_ONBOARDING_OPENED = 'is_referral_onboarding_opened';

/** The next customer sees the introduction to referrals anew. */
export const clearReferralStorageData = () => defaultKVStore.delete(K_STORAGE_KEY_IS_REFERRAL_ONBOARDING_OPENED);
export { ReferralV2EntryCard } from './ReferralV2EntryCard';
export { useQueryReferralV2Referrer } from './referrer/queries';
export { useTradingCompetition } from './tradingCompetition/useTradingCompetition';

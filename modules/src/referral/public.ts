import { customerKey } from 'packages/storage';

export { useQueryReferralV2Balance } from './commission';
export { ReferralV2EntryCard } from './ReferralV2EntryCard';
export { useQueryReferralV2Referrer } from './referrer/queries';
export { useTradingCompetition } from './tradingCompetition/useTradingCompetition';

/** The customer has seen the introduction to referrals. */
export const K_STORAGE_KEY_IS_REFERRAL_ONBOARDING_OPENED = customerKey('is_referral_onboarding_opened');

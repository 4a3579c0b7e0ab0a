export { useQueryReferralV2Balance } from './commission';
export { ReferralV2CommissionHistoryItem } from './history/ReferralV2CommissionHistoryItem';
export { ReferralV2EntryCard } from './ReferralV2EntryCard';
export { useQueryReferralV2Referrer } from './referrer/queries';

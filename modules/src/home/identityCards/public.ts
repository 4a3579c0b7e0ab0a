export { HomeOnboardingKYCPendingCard, HomeOnboardingKYCRejectCard } from './cards';
export { HomeOnboardingStartKYCCard } from './HomeOnboardingStartKYCCard';

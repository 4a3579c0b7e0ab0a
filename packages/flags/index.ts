export * from './FeatureFlagManager';
export { useFeatureFlag } from './useFeatureFlag';

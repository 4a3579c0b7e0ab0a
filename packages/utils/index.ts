export {
  configRegistry,
  K_ENVIRONMENT_DEBUG,
  K_ENVIRONMENT_PRODUCTION,
  K_ENVIRONMENT_STAGING,
} from 'packages/config';
export { initFeatureFlags, useFeatureFlag } from 'packages/flags';
export { bn } from './bn';
export { getDateFromEpoch, getMonthName } from './dates';
export { formatCryptoAmount, formatIDRAmount, formatNumber } from './formatAmount';
export { createTestProps } from './testProps';
export { truncateAddress } from './truncateAddress';
export { copiesMade, useClipboard } from './useClipboard';

/** How a push message may show itself. */
export const DEFAULT_IOS_NOTIFICATION_OPTIONS = ['alert', 'badge', 'sound'] as const;

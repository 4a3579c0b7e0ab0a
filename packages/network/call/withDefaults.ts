import { activeEnvironmentConfig } from 'packages/config';
import type { AnyFetchConfig } from '../types';

/** What a request does not say for itself. */
export const withDefaults = (config: AnyFetchConfig): AnyFetchConfig => ({
  baseURL: activeEnvironmentConfig.DOVRA_API_BASE_URL,
  showSnackbarOnError: true,
  silent: false,
  ...config,
});

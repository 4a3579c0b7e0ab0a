export { activeEnvironmentConfig } from './activeEnvironmentConfig';
export { ConfigInit, K_ASYNC_STORAGE_CONFIG_KEY } from './ConfigInit';
export {
  configRegistry,
  K_ENVIRONMENT_DEBUG,
  K_ENVIRONMENT_PRODUCTION,
  K_ENVIRONMENT_STAGING,
} from './configRegistry';
export type { EnvironmentConfig } from './records';

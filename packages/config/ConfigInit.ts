import { getBundleId } from 'packages/platform/application';
import { defaultKVStore } from 'packages/storage';
import { configRegistry, K_ENVIRONMENT_DEBUG, K_ENVIRONMENT_PRODUCTION, K_ENVIRONMENT_STAGING } from './configRegistry';
import { debugConfig, productionConfig, stagingConfig } from './records';

/** Holds the environment that a tester has chosen in the debug tools. */
export const K_ASYNC_STORAGE_CONFIG_KEY = '_async_storage_config';

/** Chooses the environment. Start-up calls it before anything reads `activeEnvironmentConfig`. */
export function ConfigInit(): void {
  configRegistry.addConfig(K_ENVIRONMENT_DEBUG, debugConfig());
  configRegistry.addConfig(K_ENVIRONMENT_PRODUCTION, productionConfig());
  configRegistry.addConfig(K_ENVIRONMENT_STAGING, stagingConfig());

  const testBuilds = [K_ENVIRONMENT_DEBUG, K_ENVIRONMENT_STAGING];
  const testBuild = testBuilds.find((name) => getBundleId().includes(name));
  const chosen = defaultKVStore.getString(K_ASYNC_STORAGE_CONFIG_KEY);
  const isKnown = chosen !== undefined && configRegistry.configMap.has(chosen);
  configRegistry.setActiveEnvironment(isKnown ? chosen : (testBuild ?? K_ENVIRONMENT_PRODUCTION));
  // The build decides, not the choice: a test build can look at production and still find its way back.
  configRegistry.setAllowDebugMenu(testBuild !== undefined);
}

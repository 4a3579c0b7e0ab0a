/*
 * Runs `ConfigInit` on freshly loaded modules, with a given application id and an optional stored
 * choice, and checks which environment results and whether the debug menu is allowed.
 */
import type * as Config from './index';

/**
 * The modules are reset first because the registry and the record behind `activeEnvironmentConfig`
 * live at module level and would carry over from the case before.
 */
function start(applicationId: string, chosen?: string): typeof Config {
  jest.resetModules();
  process.env.EXPO_PUBLIC_APPLICATION_ID = applicationId;
  const { defaultKVStore } = require('packages/storage');
  if (chosen) defaultKVStore.set('_async_storage_config', chosen);
  else defaultKVStore.clearAll();
  const config: typeof Config = require('./index');
  config.ConfigInit();
  return config;
}

// An id with both names, as in the third row, counts as debug, which is looked for first. In the
// fourth row the choice wins, yet the menu follows the id.
test.each([
  ['com.dovra', undefined, 'production', false],
  ['com.dovra.staging', undefined, 'staging', true],
  ['com.dovra.staging.debug', undefined, 'development', true],
  ['com.dovra.staging', 'production', 'production', true],
  ['com.dovra', 'staging', 'staging', false],
  ['com.dovra.debug', 'a name of an earlier version', 'development', true],
])('%s with the choice %s works with %s', (applicationId, chosen, environment, isDebugMenuAllowed) => {
  const { activeEnvironmentConfig, configRegistry } = start(applicationId, chosen);
  expect(activeEnvironmentConfig.environment).toBe(environment);
  expect(configRegistry.isDebugMenuAllowed()).toBe(isDebugMenuAllowed);
});

// The first read keeps the production record, so the later name reaches only the registry.
test('a switch of the environment waits for the next start', () => {
  const { activeEnvironmentConfig, configRegistry } = start('com.dovra');
  expect(activeEnvironmentConfig.IS_PRODUCTION).toBe(true);
  configRegistry.setActiveEnvironment('debug');
  expect(activeEnvironmentConfig.IS_PRODUCTION).toBe(true);
});

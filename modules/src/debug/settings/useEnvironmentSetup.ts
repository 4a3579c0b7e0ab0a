import { configRegistry, K_ASYNC_STORAGE_CONFIG_KEY } from 'packages/config';
import { defaultKVStore } from 'packages/storage';

/** The environment that the app works with, and the one for its next start. */
export const useEnvironmentSetup = () => ({
  currentEnvironment: configRegistry.getActiveEnvironment(),
  handleEnvironmentChange(name: string) {
    defaultKVStore.set(K_ASYNC_STORAGE_CONFIG_KEY, name);
    configRegistry.setActiveEnvironment(name);
  },
});

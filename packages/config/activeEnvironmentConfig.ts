import { configRegistry } from './configRegistry';
import type { EnvironmentConfig } from './records';

let record: Partial<EnvironmentConfig> | undefined;

/**
 * The settings of the environment that this run of the app works with. The first read decides on it, so read inside
 * functions: a module that reads while it loads may come before `ConfigInit`.
 */
export const activeEnvironmentConfig = new Proxy({} as Readonly<EnvironmentConfig>, {
  get(_, key) {
    record ??= configRegistry.getConfig(configRegistry.getActiveEnvironment());
    return record[key as keyof EnvironmentConfig];
  },
});

/*
 * Holds the environment records by name, the name of the active one and the debug menu flag in one
 * shared instance. `ConfigInit` fills it, and the first read of `activeEnvironmentConfig` then
 * fetches the record.
 */
import type { EnvironmentConfig } from './records';

export const K_ENVIRONMENT_DEBUG = 'debug';
export const K_ENVIRONMENT_STAGING = 'staging';
export const K_ENVIRONMENT_PRODUCTION = 'production';

class ConfigRegistry {
  readonly configMap = new Map<string, Partial<EnvironmentConfig>>();
  activeEnvironment: string = K_ENVIRONMENT_PRODUCTION;
  allowDebugMenu = false;

  addConfig(name: string, record: Partial<EnvironmentConfig>): void {
    this.configMap.set(name, record);
  }

  /**
   * Takes a name without checking it: one that was never added makes `getConfig` throw later.
   */
  setActiveEnvironment(name: string): void {
    this.activeEnvironment = name;
  }

  getActiveEnvironment(): string {
    return this.activeEnvironment;
  }

  getConfig(name: string): Partial<EnvironmentConfig> {
    const record = this.configMap.get(name);
    if (!record) throw new Error(`Configuration for environment "${name}" not found.`);
    return record;
  }

  setAllowDebugMenu(flag: boolean): void {
    this.allowDebugMenu = flag;
  }

  isDebugMenuAllowed(): boolean {
    return this.allowDebugMenu;
  }
}

export const configRegistry = new ConfigRegistry();

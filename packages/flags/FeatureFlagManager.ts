/**
 * Keeps feature flags in memory and writes them to a string store as JSON. `initFeatureFlags` has
 * to run before the exported functions, which go through one shared instance and throw without it.
 * Each change replaces the whole set and saves it, and the next start lays the saved set over the
 * defaults.
 */
export type FeatureFlag = { key: string; enabled: boolean; title: string };
export type FeatureFlags = Record<string, FeatureFlag>;

type Store = { getString(key: string): string | undefined; set(key: string, value: string): void };

const K_STORAGE_FLAGS = 'FEATURE_FLAGS';

export const K_FEATURE_FLAGS: FeatureFlags = {
  'show-app-notification': { key: 'show-app-notification', enabled: true, title: 'Show App Notifications' },
};

/** Switches that live on this device: the app's own defaults under what was last set here. */
export class FeatureFlagManagerInternal {
  static instance: FeatureFlagManagerInternal | undefined;

  flags: FeatureFlags;

  constructor(
    readonly storage: Store,
    defaults: FeatureFlags,
  ) {
    this.flags = this.loadFlags(defaults);
  }

  static _getInstance(): FeatureFlagManagerInternal {
    if (!FeatureFlagManagerInternal.instance) {
      throw new Error('FeatureFlagManager not initialized. Call init() first');
    }
    return FeatureFlagManagerInternal.instance;
  }

  /**
   * Merges by key, so a stored flag replaces its default whole, title included. Nothing stored, or
   * text that does not parse, leaves the defaults.
   */
  loadFlags(defaults: FeatureFlags): FeatureFlags {
    try {
      return { ...defaults, ...JSON.parse(this.storage.getString(K_STORAGE_FLAGS) || '{}') };
    } catch {
      return { ...defaults };
    }
  }

  saveFlags(): void {
    this.storage.set(K_STORAGE_FLAGS, JSON.stringify(this.flags));
  }

  _isEnabled(key: string): boolean {
    // An unknown key is off, and so is a stored flag whose `enabled` is anything but true.
    return this.flags[key]?.enabled === true;
  }

  _getAllFlags(): FeatureFlags {
    // The copy is shallow: the flag objects in it are still the manager's own.
    return { ...this.flags };
  }

  _setEnabled(key: string, enabled: boolean): void {
    this._updateFlag(key, { enabled });
  }

  /**
   * An unknown key changes nothing and saves nothing.
   */
  _updateFlag(key: string, changes: Partial<FeatureFlag>): void {
    const flag = this.flags[key];
    if (flag) this.replaceFlags({ ...this.flags, [key]: { ...flag, ...changes } });
  }

  _addFlag(flag: FeatureFlag): void {
    this.replaceFlags({ ...this.flags, [flag.key]: flag });
  }

  /**
   * A flag from the defaults is back at the next start, because they are merged in again.
   */
  _removeFlag(key: string): void {
    if (!this.flags[key]) return;
    const { [key]: _removed, ...others } = this.flags;
    this.replaceFlags(others);
  }

  private replaceFlags(flags: FeatureFlags): void {
    // Memory comes first, since `saveFlags` writes what `flags` holds.
    this.flags = flags;
    this.saveFlags();
  }
}

export function initFeatureFlags(storage: Store, defaults: FeatureFlags): void {
  // A second call keeps the first instance, and with it the first storage.
  FeatureFlagManagerInternal.instance ??= new FeatureFlagManagerInternal(storage, defaults);
}

export const initializeFeatureFlags = (storage: Store) => initFeatureFlags(storage, K_FEATURE_FLAGS);

/**
 * Works detached from the class because `_getInstance` names the class instead of using `this`.
 */
export const _internal = { getInstance: FeatureFlagManagerInternal._getInstance };

export const isEnabled = (key: string) => _internal.getInstance()._isEnabled(key);
export const getAllFlags = () => _internal.getInstance()._getAllFlags();
export const setEnabled = (key: string, enabled: boolean) => _internal.getInstance()._setEnabled(key, enabled);

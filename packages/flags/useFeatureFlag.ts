/*
 * Copies one flag into component state on the first render, and offers setters that write to the
 * flag manager before they touch that copy. Nothing subscribes to the manager, so changes made
 * elsewhere do not reach a mounted component. What reading or saving throws ends up in `error`
 * instead of reaching the caller.
 */
import { useState } from 'react';
import { _internal, type FeatureFlag, getAllFlags } from './FeatureFlagManager';

type State = { flag?: FeatureFlag; error?: Error };

const asError = (thrown: unknown, message: string) => (thrown instanceof Error ? thrown : new Error(message));

function readFlag(key: string): State {
  try {
    return { flag: getAllFlags()[key] };
  } catch (thrown) {
    return { error: asError(thrown, 'Failed to get feature flag') };
  }
}

/** One flag as it was when the component appeared, and the means to change it. */
export function useFeatureFlag(key: string) {
  const [{ flag, error }, setState] = useState(() => readFlag(key));

  const change = (changes: Partial<FeatureFlag>, save: () => void, message: string) => {
    try {
      save();
      // Runs only when saving did not throw. It drops an earlier error, and an unknown flag stays
      // undefined rather than turning into a partial one.
      setState(({ flag: previous }) => ({ flag: previous && { ...previous, ...changes } }));
    } catch (thrown) {
      setState((previous) => ({ ...previous, error: asError(thrown, message) }));
    }
  };

  const isEnabled = flag?.enabled ?? false;
  const setEnabled = (enabled: boolean) =>
    change({ enabled }, () => _internal.getInstance()._setEnabled(key, enabled), 'Failed to set feature flag');

  return {
    isEnabled,
    title: flag?.title,
    error,
    setEnabled,
    toggle: () => setEnabled(!isEnabled),
    updateFlag: (changes: Partial<FeatureFlag>) =>
      change(changes, () => _internal.getInstance()._updateFlag(key, changes), 'Failed to update feature flag'),
  };
}

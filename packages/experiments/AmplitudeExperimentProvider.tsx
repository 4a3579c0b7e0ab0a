import { useAuth } from 'packages/auth';
import { activeEnvironmentConfig } from 'packages/config';
import { createExperiments, type Experiments } from 'packages/platform/experiments';
import type { Mutex } from 'packages/utils/Mutex';
import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { fetchLock } from './fetchLock';

type ExperimentContext = { experiment: Experiments; mutex: Mutex } | { experiment: null; mutex: null };

export const AmplitudeExperimentContext = createContext<ExperimentContext>({ experiment: null, mutex: null });

export const useExperimentContext = () => useContext(AmplitudeExperimentContext);

/** Loads the variants of whoever uses the app: at start, and again after each log-in and logout. */
export function AmplitudeExperimentProvider({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useAuth();
  const [value] = useState(() => ({
    experiment: createExperiments(activeEnvironmentConfig.AMPLITUDE_EXPERIMENT_API_KEY),
    mutex: fetchLock,
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another customer has other variants
  useEffect(() => {
    // Without an answer everybody keeps the variants that this device already holds.
    value.mutex.runExclusive(value.experiment.fetch).catch(() => {});
  }, [value, isLoggedIn]);

  return <AmplitudeExperimentContext value={value}>{children}</AmplitudeExperimentContext>;
}

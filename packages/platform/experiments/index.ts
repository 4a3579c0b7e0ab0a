import type { ExperimentClient } from '@amplitude/experiment-react-native-client';
import axios from 'axios';
import { analytics } from '../analytics';
import { outsideKit, required } from '../outsideKit';

/** What the experiment service decided for this customer; by convention "on" switches something on. */
export type ExperimentVariant = { value?: string; payload?: unknown };

export type Experiments = {
  /** Loads the variants of the current customer. */
  fetch(): Promise<void>;
  variant(key: string, fallback?: string | ExperimentVariant): ExperimentVariant;
  all(): Record<string, ExperimentVariant>;
};

const sandbox = process.env.EXPO_PUBLIC_OUTSIDE_BASE_URL;

const asVariant = (fallback?: string | ExperimentVariant) =>
  typeof fallback === 'string' ? { value: fallback } : (fallback ?? {});

/** The client shares the customer's identity with product analytics, so that it asks only once that is known. */
export function createExperiments(key: string | undefined): Experiments {
  if (sandbox !== undefined) return sandboxExperiments(sandbox);
  let client: ExperimentClient | undefined;
  const kit = outsideKit('Experiments', async () => {
    const apiKey = required('AMPLITUDE_EXPERIMENT_API_KEY', key);
    const { Experiment } = await import('@amplitude/experiment-react-native-client');
    client = Experiment.initializeWithAmplitudeAnalytics(apiKey);
    return client;
  });
  return {
    fetch: async () => {
      await analytics.settled();
      await kit.ask((experiment) => experiment.fetch());
    },
    variant: (name, fallback) => client?.variant(name, fallback) ?? asVariant(fallback),
    all: () => client?.all() ?? {},
  };
}

/** A build that speaks to the sandbox takes its variants from there: no kit, no identity, the same for everybody. */
function sandboxExperiments(address: string): Experiments {
  let variants: Record<string, ExperimentVariant> = {};
  return {
    fetch: async () => {
      variants = (await axios.get(`${address}/experiments`)).data;
    },
    variant: (name, fallback) => variants[name] ?? asVariant(fallback),
    all: () => variants,
  };
}

import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, waitFor } from '@testing-library/react';
import type { Experiments, ExperimentVariant } from 'packages/platform/experiments';
import { Mutex } from 'packages/utils/Mutex';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { AmplitudeExperiment, AmplitudeExperimentSelector } from './AmplitudeExperiment';
import { AmplitudeExperimentContext } from './AmplitudeExperimentProvider';

/** The service's answer is on its way while `screens` appear, and arrives with the returned function. */
async function showWhileFetching(screens: ReactNode, answer: Record<string, ExperimentVariant>) {
  // A reader that did not wait would get this value, which no case lists, and would show "off".
  let held: Record<string, ExperimentVariant> = { 'new-home': { value: 'of the previous customer' } };
  const experiment: Experiments = {
    fetch: async () => {},
    variant: (key) => held[key] ?? {},
    all: () => held,
  };
  // A lock for each call, not the shared `fetchLock`, so no case waits for another.
  const mutex = new Mutex();
  render(
    <QueryClientProvider client={new QueryClient()}>
      <AmplitudeExperimentContext value={{ experiment, mutex }}>{screens}</AmplitudeExperimentContext>
    </QueryClientProvider>,
  );
  // The fetch begins a moment after the first reader has asked, as at the start of the app.
  let arrive = () => {};
  // The lock stays held until `arrive`, which becomes this promise's `resolve` once the callback
  // runs.
  const fetched = mutex.runExclusive(() => new Promise<void>((resolve) => (arrive = resolve)));
  await act(async () => {});
  return () =>
    act(async () => {
      // The answer has to be in place before the lock opens, or waiting readers would still find
      // the old variant.
      held = answer;
      arrive();
      await fetched;
    });
}

/**
 * Texts of neighbouring components run together here, without a space between them.
 */
const toSee = (text: string) => waitFor(() => expect(document.body.textContent).toBe(text));

const variants = {
  control: () => 'the old home',
  treatment: (payload: unknown) => `the new home in ${payload}`,
  off: (payload: unknown) => `off, ${payload}`,
};

test('nothing is decided before the variants of this customer are there', async () => {
  const arrive = await showWhileFetching(
    <>
      <AmplitudeExperimentSelector variantKey="new-home" variants={variants} renderLoading={() => 'loading'} />
      <AmplitudeExperiment variantKey="new-home" targetVariant="treatment">
        <Text>, and its tour</Text>
      </AmplitudeExperiment>
    </>,
    { 'new-home': { value: 'treatment', payload: 'green' } },
  );
  await toSee('loading');
  await arrive();
  await toSee('the new home in green, and its tour');
});

// "of next year" is not listed, so `off` gets its payload 1. "unheard-of" has no variant at all,
// so its payload is undefined and the gate stays shut.
test('a variant that this version does not know is off, and so is none', async () => {
  const arrive = await showWhileFetching(
    <>
      <AmplitudeExperimentSelector variantKey="new-home" variants={variants} />
      <AmplitudeExperimentSelector variantKey="unheard-of" variants={variants} />
      <AmplitudeExperiment variantKey="unheard-of" targetVariant="on">
        <Text>never</Text>
      </AmplitudeExperiment>
    </>,
    { 'new-home': { value: 'of next year', payload: 1 } },
  );
  await arrive();
  await toSee('off, 1off, undefined');
});

// The context's default holds null for both the service and the lock, so the query gives null
// without waiting.
test('outside the provider everything is off', async () => {
  render(
    <QueryClientProvider client={new QueryClient()}>
      <AmplitudeExperimentSelector variantKey="new-home" variants={variants} />
    </QueryClientProvider>,
  );
  await toSee('off, undefined');
});

import { useQueryExperiment } from 'packages/experiments';
import { HostSlot } from 'packages/utils/HostSlot';
import { useEffect } from 'react';
import { create } from 'zustand';

const useQuestion = create(() => ({ isAsked: false }));
const answer = new HostSlot<{ isOn: boolean }>();

function Answer() {
  const { data, isError } = useQueryExperiment('web3-solana-enabled');
  useEffect(() => {
    if (data !== undefined || isError) answer.set({ isOn: data?.value === 'on' });
  }, [data, isError]);
  return null;
}

/** Experiments are known to components alone: this one stands in the app's root, and looks when a dapp asks. */
export const SolanaSwitch = () => (useQuestion(({ isAsked }) => isAsked) ? <Answer /> : null);

export async function isSolanaOn(): Promise<boolean> {
  useQuestion.setState({ isAsked: true });
  return (await answer.get()).isOn;
}

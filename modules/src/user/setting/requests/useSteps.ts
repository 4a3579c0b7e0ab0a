import { useBackWithin } from 'modules/shared/screen/useBackWithin';
import { useState } from 'react';

/** The steps of a request. Back leads to the step before; from the first one it leaves, and calls `onLeave`. */
export function useSteps(onLeave: () => void): [step: number, setStep: (step: number) => void] {
  const [step, setStep] = useState(0);
  useBackWithin(step > 0 ? () => setStep(step - 1) : undefined, onLeave);
  return [step, setStep];
}

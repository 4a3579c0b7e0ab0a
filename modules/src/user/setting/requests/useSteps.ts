import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useState } from 'react';

/** What the header, the system and the browser send when the customer goes back. */
const isBack = ({ type }: { type: string }) => type === 'GO_BACK' || type === 'POP';

/**
 * The steps of a request that share one screen, so that it keeps what was entered. Back leads to the step before; from
 * the first one it leaves, and calls `onLeave`.
 */
export function useSteps(onLeave: () => void): [step: number, setStep: (step: number) => void] {
  const navigation = useNavigation();
  const [step, setStep] = useState(0);
  usePreventRemove(step > 0, ({ data: { action } }) => {
    if (isBack(action)) setStep(step - 1);
    else navigation.dispatch(action);
  });
  useEffect(() => {
    if (step > 0) return;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (isBack(action)) onLeave();
    });
  }, [navigation, step, onLeave]);
  return [step, setStep];
}

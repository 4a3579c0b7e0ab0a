import { useIsFocused } from '@react-navigation/native';
import { useQueryExperiment } from 'packages/experiments';
import { useExperimentContext } from 'packages/experiments/AmplitudeExperimentProvider';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { useEffect } from 'react';

/**
 * The web3 area can be closed from one moment to the next. Whoever is in it is then led back to where they came from, also
 * when a link has opened it above another area.
 */
export function useWeb3Access(): void {
  const { experiment } = useExperimentContext();
  // What was kept of the last start is no reason to send anybody away.
  const { data, isFetching } = useQueryExperiment('web3wallet-feature', undefined, { gcTime: 0 });
  const { handleOnSwitchProRetail } = useAppSwitcher();
  const isInView = useIsFocused();
  const isClosed = !isFetching && data !== undefined && data?.value !== 'on';
  useEffect(() => {
    // On a line so bad that nothing at all has been decided, nobody has closed the way to the customer's own money.
    const isDecided = Object.keys(experiment?.all() ?? {}).length > 0;
    if (isClosed && isDecided && isInView) handleOnSwitchProRetail();
  }, [isClosed, isInView, experiment, handleOnSwitchProRetail]);
}

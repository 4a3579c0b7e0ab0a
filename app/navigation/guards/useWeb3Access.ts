import { useIsFocused } from '@react-navigation/native';
import { useQueryExperiment } from 'packages/experiments';
import { useAppSwitcher } from 'packages/navigation/appSwitcher';
import { useEffect } from 'react';

/**
 * The web3 area can be closed from one moment to the next. Whoever is in it is then led back to where they came from, also
 * when a link has opened it above another area.
 */
export function useWeb3Access(): void {
  // What was kept of the last start is no reason to send anybody away.
  const { data, isFetching } = useQueryExperiment('web3wallet-feature', undefined, { gcTime: 0 });
  const { handleOnSwitchProRetail } = useAppSwitcher();
  const isInView = useIsFocused();
  const isClosed = !isFetching && data !== undefined && data?.value !== 'on';
  useEffect(() => {
    if (isClosed && isInView) handleOnSwitchProRetail();
  }, [isClosed, isInView, handleOnSwitchProRetail]);
}

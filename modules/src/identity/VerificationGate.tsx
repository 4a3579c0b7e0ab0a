import { useGiveWay } from 'modules/shared/screen/useGiveWay';
import { BasicErrorView } from 'modules/shared/states/BasicErrorView';
import { useKYC } from 'packages/auth';
import { ScreenContainer } from 'packages/components';
import { LoadingCircle } from 'packages/components/loaders';
import { Section } from 'packages/components/states/Section';
import { navigationService } from 'packages/navigation';
import { combineQueries, type QueryState } from 'packages/network';
import { Box } from 'packages/tessel-ui';
import { type ReactNode, useEffect, useState } from 'react';
import { useQueryNeedUpdateKYC } from './reverification/queries';

/** What the exchange waits for: a first verification, another one of a customer whom it knows, or nothing. */
type Wanted = 'first' | 'again' | 'review' | 'nothing';

function useWantedVerification(): QueryState<Wanted> {
  const { data: record, status, isError, refetch } = useKYC();
  const identity = { data: record === undefined ? undefined : status, isError, refetch };
  return combineQueries([identity, useQueryNeedUpdateKYC()], (status, again): Wanted => {
    if (again?.status === 'need_update' || again?.status === 'rejected') return 'again';
    if (status === 'pending' || again?.status === 'waiting_approval') return 'review';
    return status === 'approved' ? 'nothing' : 'first';
  });
}

/**
 * Asks the exchange what kind of verification it wants before one begins: an old address or a reload doesn't know. Whoever
 * is approved or in review can't begin anew.
 */
export function VerificationGate({ children }: { children: (isAgain: boolean) => ReactNode }) {
  const latest = useWantedVerification();
  // Once begun it goes on, also while the exchange takes the data.
  const [wanted, setWanted] = useState(latest.data);
  if (wanted === undefined && latest.data !== undefined) setWanted(latest.data);
  return (
    <Section
      of={{ ...latest, data: wanted }}
      loading={<Waiting />}
      failed={(retry) => <BasicErrorView retry={retry} />}
    >
      {(kind) =>
        kind === 'first' || kind === 'again' ? children(kind === 'again') : <Leave isInReview={kind === 'review'} />
      }
    </Section>
  );
}

const Waiting = () => (
  <ScreenContainer>
    <Box flex={1} alignItems="center" justifyContent="center">
      <LoadingCircle />
    </Box>
  </ScreenContainer>
);

function Leave({ isInReview }: { isInReview: boolean }) {
  const giveWay = useGiveWay();
  useEffect(() => {
    if (isInReview) giveWay('EKYCProcessedScreen');
    else void navigationService.resetToFeatureStack();
  }, [giveWay, isInReview]);
  return null;
}

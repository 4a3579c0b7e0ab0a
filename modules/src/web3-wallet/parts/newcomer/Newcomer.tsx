/*
 * Leads somebody without a wallet to the next step: a guest sees the log-in header, and whoever is
 * logged in sees the card that fits the state of their identity check.
 */
import {
  HomeOnboardingKYCPendingCard,
  HomeOnboardingKYCRejectCard,
  HomeOnboardingStartKYCCard,
} from 'modules/home/identityCards/public';
import { useAuth, useKYC } from 'packages/auth';
import { Section } from 'packages/components/states/Section';
import { Box } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import { Glow } from '../Glow';
import { UserLoginHeader } from './UserLoginHeader';

/**
 * Keyed by the status that useKYC gives. The type admits undefined because a status may have no
 * card here.
 */
const cards: Record<string, ComponentType<{ showStepIndicator?: boolean }> | undefined> = {
  '': HomeOnboardingStartKYCCard,
  pending: HomeOnboardingKYCPendingCard,
  rejected: HomeOnboardingKYCRejectCard,
};

type Props = {
  /** Right before a guest goes to the log-in. */
  onLogIn?: () => void;
};

/** For whoever has no web3 wallet yet: what its owner-to-be does next. */
export function Newcomer({ onLogIn }: Props) {
  const { isLoggedIn } = useAuth();
  return isLoggedIn ? <IdentityHeader /> : <UserLoginHeader onLogIn={onLogIn} />;
}

function IdentityHeader() {
  // Section gets the status wrapped in an object, and undefined while there is no data, so a
  // status isn't taken for an answer before one has come.
  const { data, status, isError, refetch } = useKYC();
  return (
    <Box px="m" pt="l" pb="m">
      <Glow />
      <Section of={{ data: data === undefined ? undefined : { status }, isError, refetch }}>
        {({ status }) => {
          // A status without an entry finds undefined and draws nothing.
          const Card = cards[status];
          return Card ? <Card showStepIndicator={false} /> : null;
        }}
      </Section>
    </Box>
  );
}

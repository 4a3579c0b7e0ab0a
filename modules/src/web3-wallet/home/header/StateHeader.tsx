import {
  HomeOnboardingKYCPendingCard,
  HomeOnboardingKYCRejectCard,
  HomeOnboardingStartKYCCard,
} from 'modules/home/identityCards/public';
import { useAuthW3W } from 'modules/web3-wallet/core/public';
import { Glow } from 'modules/web3-wallet/parts/public';
import { useAuth, useKYC } from 'packages/auth';
import { Section } from 'packages/components/states/Section';
import { Box } from 'packages/tessel-ui';
import type { ComponentType } from 'react';
import { UserLoginHeader } from './UserLoginHeader';
import { W3WHomeHeader } from './W3WHomeHeader';

const cards: Record<string, ComponentType<{ showStepIndicator?: boolean }> | undefined> = {
  '': HomeOnboardingStartKYCCard,
  pending: HomeOnboardingKYCPendingCard,
  rejected: HomeOnboardingKYCRejectCard,
};

/** The wallet, or what its owner-to-be does next. Whoever has one sees it, even while their identity is looked at again. */
export function StateHeader() {
  const { isLoggedIn } = useAuth();
  const { isW3WAuthenticated } = useAuthW3W();
  if (!isLoggedIn) return <UserLoginHeader />;
  return isW3WAuthenticated ? <W3WHomeHeader /> : <IdentityHeader />;
}

function IdentityHeader() {
  const { data, status, isError, refetch } = useKYC();
  return (
    <Box px="m" pt="l" pb="m">
      <Glow />
      <Section of={{ data: data === undefined ? undefined : { status }, isError, refetch }}>
        {({ status }) => {
          const Card = cards[status];
          return Card ? <Card showStepIndicator={false} /> : null;
        }}
      </Section>
    </Box>
  );
}

/*
 * Runs two earn hooks together for one asset against planned server answers: first a failed
 * staking lookup, then a good one. No terms can be fetched before the level is known, so the
 * failure has to reach the caller as an error, and refetching has to bring back both results.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import type { ReactNode } from 'react';
import { signIn } from '../../../tools/jest/signIn';
import { useCheckEarnStatus, useQueryEarnTokenV3 } from './products';

const email = 'earn@dovra.test';
/**
 * The answer is spread last, so its status replaces the default 200.
 */
const plan = (url: string, answer: object) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { url, email, status: 200, ...answer });

const terms = { percentage: '4.5', min_acquiring_balance: '0.1', max_allowed_balance: 0, precision: 8 };

test('the products of an asset wait for the staking level, and say so when that fails', async () => {
  ConfigInit();
  await signIn(email);
  // The failure is planned ahead of the success, so the first request fails and the refetch
  // succeeds.
  await plan('/v2/staking/DVQ/benefits', { status: 500 });
  await plan('/v2/staking/DVQ/benefits', { body: { payload: { current_user_level: 2, benefits: [] } } });
  const offer = (...names: string[]) => names.map((asset_name) => ({ ...terms, asset_name }));
  // The path ends in the level from the second answer, 2. The 90-day product comes without
  // currencies and is expected to drop out.
  await plan('/v3/earn/tokens/2', {
    body: {
      data: [
        { type: 'earn', currencies: offer('ETH') },
        { type: 'locked_earn_30', period: 30, currencies: offer('ETH', 'btc') },
        { type: 'locked_earn_90', period: 90 },
      ],
    },
  });

  // A retry would use up the second answer before the error could be seen.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false, staleTime: 30_000 } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const { result } = renderHook(
    () => {
      const { data: kinds, isError, refetch } = useCheckEarnStatus('BTC');
      const types = useQueryEarnTokenV3('BTC').data?.map(({ type }) => type);
      return { kinds, types, isError, refetch };
    },
    { wrapper },
  );
  expect(result.current).toMatchObject({ kinds: undefined, isError: false });
  await waitFor(() => expect(result.current).toMatchObject({ kinds: undefined, isError: true }));

  // This refetches the staking level, which in turn enables the query for the terms.
  void result.current.refetch?.();
  await waitFor(() =>
    expect(result.current).toMatchObject({
      kinds: { hasFlexibleEarn: false, hasLockedEarn: true, hasBothEarnType: false },
      types: ['locked_earn_30'],
    }),
  );
});

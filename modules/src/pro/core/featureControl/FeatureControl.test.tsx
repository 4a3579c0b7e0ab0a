/*
 * Renders `FeatureControl` around one text and changes what it shows by writing straight to
 * `featureControlStore`. Two helpers tell hidden from blocked: `isThere` looks for a text in the
 * tree, `isInReach` for an `inert` element around it. The first test covers a whole page with a
 * `BlockerComponent`, the others a feature for one token.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react';
import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';
import { Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { FeatureControl } from './FeatureControl';

const { LIVE, MAINTENANCE, OFF } = FeatureFlagStatus;
const trade = { features: {}, tokens: { BTC: { trade: LIVE }, ETH: { trade: OFF } } };

const show = (gate: object) =>
  render(
    <QueryClientProvider client={new QueryClient()}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <FeatureControl {...gate}>
          <Text>Markets</Text>
        </FeatureControl>
      </SafeAreaInsetsContext>
    </QueryClientProvider>,
  );
const isThere = (text: string) => screen.queryByText(text) !== null;
/**
 * `getByText` throws when the text is missing, so content that isn't drawn at all fails the test
 * instead of counting as blocked.
 */
const isInReach = () => screen.getByText('Markets').closest('[inert]') === null;

// The store is shared by the tests. `true` replaces the state instead of merging, so no
// `hasFailed` or `tokens` is left from the test before.
beforeEach(() => featureControlStore.setState(featureControlStore.getInitialState(), true));

test('a page is called closed only when the exchange says so, and opens by itself', () => {
  show({ BlockerComponent: <Text>Maintenance</Text> });
  expect([isThere('Markets'), isThere('Maintenance')]).toEqual([false, false]);
  // The status is still undefined here, so a failure alone brings up the retry button and not the
  // maintenance page.
  act(() => featureControlStore.setState({ hasFailed: true }));
  expect([isThere('Markets'), isThere('Maintenance')]).toEqual([false, false]);
  expect(screen.getByTestId('btn-retry')).toBeTruthy();

  act(() => featureControlStore.setState({ status: MAINTENANCE }));
  expect([isThere('Markets'), isThere('Maintenance')]).toEqual([false, true]);
  act(() => featureControlStore.setState({ status: LIVE }));
  expect([isThere('Markets'), isThere('Maintenance')]).toEqual([true, false]);
  act(() => featureControlStore.setState({ status: OFF }));
  expect([isThere('Markets'), isThere('Maintenance')]).toEqual([false, false]);
});

test('a part of a page stays readable while nobody may press it', () => {
  show({ feature: 'trade', token: 'BTC' });
  expect(isInReach()).toBe(false);
  act(() => featureControlStore.setState({ status: LIVE, ...trade }));
  expect(isInReach()).toBe(true);
  // `setState` merges at the top level only: `tokens` still has BTC as LIVE, and the maintenance
  // of the feature must win over it.
  act(() => featureControlStore.setState({ features: { trade: MAINTENANCE } }));
  expect(isInReach()).toBe(false);
});

test('a coin that is not listed for trading is not shown', () => {
  featureControlStore.setState({ status: LIVE, ...trade });
  show({ feature: 'trade', token: 'SOL' });
  expect(isThere('Markets')).toBe(false);
});

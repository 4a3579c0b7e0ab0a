/*
 * Renders referral pages against a sandbox exchange and checks that a figure which can't be loaded
 * brings a retry button, not a zero, and that the share sheet has its picture text and copy
 * button. The setup signs in one account and records trades for it, and the cases share that
 * account. Each page gets a navigator and a query client of its own, so no cached answer can hide
 * a planned failure.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { ConfigInit } from 'packages/config';
import i18n from 'packages/i18n';
import { networkInit } from 'packages/network/networkInit';
import type { ComponentType } from 'react';
import { signIn } from '../../../tools/jest/signIn';
import ReferralCommissionDetailScreen from './breakdown/ReferralCommissionDetailScreen';
import { ReferralDetailCommissionTab } from './friends/ReferralDetailCommissionTab';
import { ReferralShareBottomSheet } from './share/ReferralShareBottomSheet';
import { ReferralDetailTab } from './simulation/ReferralDetailTab';
import { ReferralSimulationTab } from './simulation/ReferralSimulationTab';

const sandbox = `${process.env.SANDBOX_URL}/sandbox`;
const email = `referral${Date.now()}@dovra.test`;
const { Navigator, Screen } = createNativeStackNavigator();

function show(Page: ComponentType, params: object = {}) {
  cleanup();
  // Without retries the first failed request shows its error at once, instead of after the
  // library's further tries with growing waits.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  render(
    <QueryClientProvider client={client}>
      <NavigationContainer>
        <Navigator>
          <Screen name="Page" component={Page} initialParams={params} />
        </Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
}

const textOf = (id: string) => screen.getByTestId(id).textContent;

beforeAll(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  ConfigInit();
  networkInit({ showEKYCRenewalBottomSheet: () => {} });
  await i18n.changeLanguage('en');
  await signIn(email, { username: { username: `@${email.split('@')[0]}`, version: 2 } });
  await axios.post(`${sandbox}/records`, { email, friendTrades: 3 });
});

test.each([
  ['commission', ReferralDetailCommissionTab, '/v2/referral-v2/stats', 'Rp 30.000'],
  ['one day', ReferralCommissionDetailScreen, '/v2/referral-v2/transactions/commission', 'Referral commission (IDRT)'],
  ['rates', ReferralDetailTab, '/v2/referral-v2/rates', '0,04%'],
  ['a simulation', ReferralSimulationTab, '/v2/referral-v2/fee/pro', 'Rp 1.750'],
])('%s that can’t be loaded is no zero', async (_what, Page, url, known) => {
  // This failure must be spent by the first load, as the same url has to answer properly after the
  // retry below.
  await axios.post(`${sandbox}/plan`, { url, email: undefined, status: 500 });
  show(Page, { date: '1767225600' });
  const retry = await screen.findByRole('button', { name: /Try again/ });
  // `\b0%` catches a bare 0% but lets 10% pass, because there is no word boundary between the 1
  // and the 0.
  expect(document.body.textContent).not.toMatch(/Rp 0|\b0%/);
  fireEvent.click(retry);
  await waitFor(() => expect(document.body.textContent).toContain(known));
});

test('the picture for friends speaks their language, and its link can be copied', async () => {
  // The interface was set to English in the setup, so the Indonesian sentence below shows that the
  // picture doesn't follow it.
  show(ReferralShareBottomSheet);
  await waitFor(() =>
    expect(textOf('referral-template-default')).toMatch(/Kalau di tahun \d{4} kamu beli bitcoin.* Rp/),
  );
  expect(screen.getByTestId('btn-share-Copy link')).toBeTruthy();
});

/*
 * Runs the trade list against a sandbox server that has been told what to answer. The three
 * planned answers are a page with a canceled trade, a failure, and a page with a successful one.
 * The test presses the retry button once and expects to end at the successful trade.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen } from '@testing-library/react';
import axios from 'axios';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import { signIn } from '../../../../tools/jest/signIn';
import { TradingHistoryTransactionList } from './TradingHistoryTransactionList';

const email = 'hidden@dovra.test';
const kyc = { status: 'approved', reason: '', data: null };
/**
 * Plans one answer for the history url and this user. The test counts on the answers being given
 * in the order they were planned.
 */
const plan = (fields: object) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, { email, url: '/v1/wallet/history/list', ...fields });

const rupiah = { currency: 'IDR', total_amount: '50000', transfer_amount: '50000', fee_amount: '0' };
/**
 * The status doubles as the id, so two trades of one test need different statuses. The day must be
 * a single digit, as a 0 is written before it.
 */
const trade = (status: string, day: number) => ({
  transaction_id: status,
  transaction_type: 'trading_limit_order',
  status,
  created_at: `2026-03-0${day}T05:00:00Z`,
  transaction_amount: rupiah,
  trading_payout_amount: { ...rupiah, currency: 'BTC' },
  currency_metadata: [
    { currency: 'BTC', currencyGroup: 'BTC', currencySymbol: 'BTC', decimal_point: 8, name: 'Bitcoin' },
  ],
});

test('pages of canceled orders are passed over, and one that fails waits for the customer', async () => {
  ConfigInit();
  await signIn(email, { kyc });
  await plan({ status: 200, body: { payload: [trade('canceled', 2)] } });
  await plan({ status: 500 });
  await plan({ status: 200, body: { payload: [trade('success', 1)] } });
  // Retries are off, so the planned failure reaches the screen instead of being asked again unseen
  // and using up the next answer.
  render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <KYCContext value={{ ...unknownKYC, ...kyc }}>
        <TradingHistoryTransactionList hideCancelledOrder />
      </KYCContext>
    </QueryClientProvider>,
  );
  fireEvent.click(await screen.findByText('Try again'));
  await screen.findByText('Limit buy');
  // The canceled trade's day must have no title either: a day whose trades are all hidden isn't a
  // section.
  expect(screen.queryByText('02 MARCH 2026')).toBeNull();
});

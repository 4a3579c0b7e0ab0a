/*
 * Checks how transaction records are judged, grouped and written, and how the history grows by
 * pages. Most cases pass partial records straight to the rules or render the texts. The last one
 * signs in and plans the sandbox's answers before each request, so its steps depend on their
 * order.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, renderHook, waitFor } from '@testing-library/react';
import axios from 'axios';
import { KYCContext, unknownKYC } from 'packages/auth';
import { ConfigInit } from 'packages/config';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { signIn } from '../../../tools/jest/signIn';
import { transaction } from '../../../tools/jest/transaction';
import { byDay } from './byDay';
import { useQueryTransactionHistory } from './queries';
import {
  getFilteredIDRTFees,
  getIsInternalTransfer,
  getStatusNote,
  getTransactionSign,
  getTransactionTextColor,
} from './rules';
import { TransactionItemExchangeText, TransactionItemStatusText, TransactionItemValueTextV2 } from './texts';
import type { TradingType, TransactionAdditionalFee, TransactionRecord } from './types';

/**
 * Only the fields that a case names exist at run time, whatever the type says.
 */
const record = (fields: object) => fields as TransactionRecord;

// The last column is the sign and the colour with a space between, so a leading space means no
// sign. A failed receive loses its sign, while a failed payout keeps the plus and loses only the
// green. Money from futures has a plus without green, unlike money from Pro.
test.each<[string, string, TradingType | undefined, string]>([
  ['receive', 'pending', undefined, '+ alertSuccess'],
  ['receive', 'failed', undefined, ' inkPrimary'],
  ['trading', 'failed', 'PAYOUT', '+ inkPrimary'],
  ['trading', 'success', 'PAYOUT', '+ alertSuccess'],
  ['trading_limit_order', 'success', 'PAY', '- inkPrimary'],
  ['receive_perps', 'success', undefined, '+ inkPrimary'],
  ['receive_pro', 'success', undefined, '+ alertSuccess'],
  ['send_campaign_reward', 'success', undefined, '- inkPrimary'],
  ['stake', 'success', undefined, ' inkPrimary'],
  ['referral_commission', 'success', undefined, ' inkPrimary'],
])('a "%s" that is "%s" (%s) has "%s"', (transaction_type, status, side, look) => {
  const transaction = record({ transaction_type, status });
  expect(`${getTransactionSign(transaction, side)} ${getTransactionTextColor(transaction, side)}`).toBe(look);
});

test('a send is internal by whom it goes to, a receive by whom it comes from', () => {
  // One pair of addresses serves both directions: the receiver has a username and the sender only
  // an address. The send is therefore internal and the receive is not.
  const correspondent_address = { to_address: { username: '@budi' }, from_address: { address: '0x1' } };
  expect(getIsInternalTransfer(record({ transaction_type: 'send', correspondent_address }))).toBe(true);
  expect(getIsInternalTransfer(record({ transaction_type: 'receive', correspondent_address }))).toBe(false);
  // A record without any addresses counts as not internal and must not throw.
  expect(getIsInternalTransfer(record({ transaction_type: 'send' }))).toBe(false);
});

// The status alone isn't enough for a note: "Rejected" and "Too late" give none, just as an empty
// text does.
test.each([
  ['failed', 'Wrong account', 'history.detail.label.balance_not_deducted'],
  ['failed', 'Rejected', undefined],
  ['failed', '', undefined],
  ['canceled', 'REVERSAL', 'history.detail.label.refunded'],
  ['canceled', 'Too late', undefined],
])('of "%s" money with the note "%s" is said: %s', (status, status_info, note) => {
  expect(getStatusNote(record({ status, status_info }))).toBe(note);
});

test('midnight on the device parts two days, whose records stay in their order', () => {
  // Months count from zero, so 2 is March. The moments are built in local time, which lets the
  // test pass in any time zone.
  const at = (...moment: [number, number, number, number, number]) =>
    record({ created_at: new Date(...moment).toISOString() });
  // The last two are only two minutes apart but lie on either side of midnight, while the first
  // two are almost nine hours apart on one day.
  const records = [at(2026, 2, 6, 9, 0), at(2026, 2, 6, 0, 1), at(2026, 2, 5, 23, 59)];
  expect(byDay(records, ({ created_at }) => created_at)).toEqual([
    { title: '06 MARCH 2026', data: records.slice(0, 2) },
    { title: '05 MARCH 2026', data: records.slice(2) },
  ]);
});

test('only what the rupiah token costs counts as its fee', () => {
  const fee = (crypto_asset: string, percentage: string) => ({ crypto_asset, percentage }) as TransactionAdditionalFee;
  const own = fee('IDR', '0.5');
  // Dropped are the lower-case 'idr', the fee in BTC and the one of '0.0', which is zero although
  // its text is not empty.
  expect(getFilteredIDRTFees([fee('idr', '1'), own, fee('IDR', '0.0'), fee('BTC', '1')])).toEqual([own]);
});

test('a record reads as what it is', () => {
  // Amounts come in the smallest unit: 10 with 8 decimals is 0.0000001 BTC. Times 1,842,350,000
  // that makes 184.235, written as Rp 184.
  const transaction_amount = {
    currency: 'BTC',
    total_amount: '10',
    transfer_amount: '10',
    exchange_rate: '1842350000',
  };
  const currency_metadata = [{ currency: 'BTC', currencySymbol: 'BTC', decimal_point: 8 }];
  const text = (fields: object) => {
    const transaction = record({ transaction_type: 'receive', transaction_amount, currency_metadata, ...fields });
    return render(
      <>
        <TransactionItemValueTextV2 transaction={transaction} isDynamicFontSize />
        <Text> </Text>
        <TransactionItemExchangeText transaction={transaction} />
        <Text> </Text>
        <TransactionItemStatusText transaction={transaction} />
      </>,
    ).container.textContent;
  };
  // Pending money is signed and marked as processing, failed money loses both signs, and a success
  // shows its time in place of a status. That time has no offset, so it is read as local and stays
  // 14:05 on any machine.
  expect(text({ status: 'pending' })).toBe('+ BTC 0,0000001 + Rp 184 Processing');
  expect(text({ status: 'failed' })).toBe('BTC 0,0000001 Rp 184 Failed');
  expect(text({ status: 'success', created_at: '2026-03-05T14:05:00' })).toBe('+ BTC 0,0000001 + Rp 184 14:05');
});

const email = 'history@dovra.test';
/**
 * Plans one answer of the history for this account. The ids double as moments in milliseconds, so
 * a higher id is a newer record.
 */
const page = (...ids: number[]) =>
  axios.post(`${process.env.SANDBOX_URL}/sandbox/plan`, {
    url: '/v1/wallet/history/list',
    email,
    status: 200,
    body: {
      payload: ids.map((id) => transaction({ transaction_id: `${id}`, created_at: new Date(id).toISOString() })),
    },
  });

test('the history lists each transaction once, ends where nothing new comes, and a refresh reads one page', async () => {
  ConfigInit();
  await signIn(email);
  // Without retries a failed request shows at once instead of being repeated until the test times
  // out.
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // The wrapper reads this variable at each render, so a new value takes effect with the next
  // `rerender`.
  let identity = unknownKYC;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <KYCContext value={identity}>{children}</KYCContext>
    </QueryClientProvider>
  );
  const { result, rerender } = renderHook(
    () => {
      const { data, hasNextPage, isFetching, isLoading, fetchNextPage, refetch } = useQueryTransactionHistory();
      const ids = data?.map(({ transaction_id }) => transaction_id).join('');
      return { ids, hasNextPage, isFetching, isLoading, fetchNextPage, refetch };
    },
    { wrapper },
  );
  // Nobody knows yet whether there is a history: that is not an empty one.
  expect(result.current).toMatchObject({ ids: undefined, isLoading: true });

  // Planned before the identity changes, because the first request leaves as soon as the customer
  // is verified.
  await page(9, 8, 7);
  identity = { ...unknownKYC, data: {}, status: 'approved' };
  rerender();
  await waitFor(() => expect(result.current).toMatchObject({ ids: '987', hasNextPage: true }));
  // Record 7 comes again at the seam of the two pages and must be listed once.
  await page(7, 6);
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(result.current).toMatchObject({ ids: '9876', hasNextPage: true }));
  // A page with nothing but the known record 6 is the sign that the history has ended.
  await page(6);
  await act(async () => void (await result.current.fetchNextPage()));
  await waitFor(() => expect(result.current).toMatchObject({ ids: '9876', hasNextPage: false }));

  // Only one page is planned for the refresh. The list falls back to '987' and can grow again from
  // there.
  await page(9, 8, 7);
  await act(async () => void (await result.current.refetch()));
  await waitFor(() => expect(result.current).toMatchObject({ ids: '987', hasNextPage: true }));
});

/*
 * Checks the order, titles and grouping that toSections gives, by writing each section as one line
 * of title and ids.
 */
import type { W3WHistoryItem } from 'modules/web3-wallet/core/public';
import { toSections } from './sections';

/**
 * `day` has to be a single digit, as the zero before it is fixed.
 */
const entry = (id: string, transaction_status: string, day: number): W3WHistoryItem => ({
  transaction: { id, transaction_type: 'SEND_FT', transaction_status, created_at: `2026-08-0${day}T12:00:00` },
  tokens: [],
  nfts: [],
  swaps: [],
  approves: [],
  contracts: [],
});

test('what is under way stands above all days, and each day has one title', () => {
  const items = [
    entry('a', 'COMPLETED', 5),
    entry('b', 'PENDING', 5),
    entry('c', 'CANCELLED', 4),
    entry('d', 'COMPLETED', 5),
    entry('e', 'CANCELLING', 2),
    entry('f', 'A_LATER_ONE', 4),
  ];
  const written = toSections(items, 'Processing').map(
    ({ title, data }) => `${title}: ${data.map(({ transaction }) => transaction.id).join('')}`,
  );
  // "e" leaves its own day for the top, so 2 August gets no title. The unknown status of "f"
  // counts as over.
  expect(written).toEqual(['PROCESSING: be', '05 AUGUST 2026: ad', '04 AUGUST 2026: cf']);
  expect(toSections([], 'Processing')).toEqual([]);
});

/*
 * Runs `lookUp` against made-up histories, to see what it finds when the answer to a move was
 * lost. `move` stands under the tab "send-receive", where known ids tell what is new; `own` stands
 * under "transfer", where only time does. `historyOf` puts its lists through the reader of the
 * very form that was asked for, so reading is tested along with matching.
 */
import type { Ask } from 'packages/network';
import { type Form, readerOf } from 'packages/network/form';
import { fundsMove } from './fundsMove';

const move = fundsMove({
  what: () => 'send 5',
  request: () => undefined as never,
  types: () => ['WITHDRAWAL'],
  matches: ({ amount }, wanted: string) => amount === wanted,
  answerOf: ({ id }) => id,
  tab: 'send-receive',
});

/** An exchange whose history is this, read as the app reads it. */
const historyOf = (lists: object) =>
  (async ({ answer }: { answer: Form }) => ({ data: { data: readerOf(answer)(lists) } })) as unknown as Ask;

test.each([
  ['what is new since the press', 'second', 'SUCCESS', '5', 'second'],
  ['what has no date that can be read', 'second', 'SUCCESS', '5', 'second', 'yesterday'],
  ['nothing that was there before', 'first', 'SUCCESS', '5', undefined],
  ['nothing that has failed', 'second', 'FAILED', '5', undefined],
  ['nothing else of that moment', 'second', 'SUCCESS', '6', undefined],
])(
  'after a lost answer the history tells of %s',
  async (_, withdrawal_id, status, amount, found, created_at: number | string = 1) => {
    // A date such as "yesterday" can't be parsed and is read as 0. The record is still found,
    // because with `known` given it is the id that counts.
    const withdrawals = [{ withdrawal_id, status, amount, asset: 'USDT', type: 'WITHDRAWAL', created_at }];
    expect(await move.lookUp!('5', historyOf({ withdrawals }), { since: 0, known: ['first'] })).toBe(found);
  },
);

test('between own wallets money moves without the history, and a lost answer finds only what is new', async () => {
  const own = fundsMove({
    what: () => 'add margin',
    request: () => undefined as never,
    types: () => ['INTERNAL_DEPOSIT_PERPS'],
    matches: () => true,
    answerOf: ({ id }) => id,
    tab: 'transfer',
  });
  // This `ask` rejects, so the test fails if `note` reads the history here.
  const note = await own.note!(undefined, () => Promise.reject(new Error('The history is down')));
  const transfer = { id: 'it', status: 'SUCCESS', amount: '5', asset: 'USDT', sender: 'Pro', receiver: 'Futures' };
  const at = (created_at: number) => historyOf({ internal_deposit_perps: [{ ...transfer, created_at }] });
  // `since` lies 5 seconds before the press: a record 60 seconds old falls out, one of this moment
  // stays.
  expect(await own.lookUp!(undefined, at(Date.now() - 60_000), note)).toBeUndefined();
  expect(await own.lookUp!(undefined, at(Date.now()), note)).toBe('it');
});

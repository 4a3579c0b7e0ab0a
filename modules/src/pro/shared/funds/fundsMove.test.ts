import type { Ask } from 'packages/network';
import { fundsMove } from './fundsMove';

const move = fundsMove({
  what: () => 'send 5',
  request: () => undefined as never,
  types: () => ['WITHDRAWAL'],
  matches: ({ amount }, wanted: string) => amount === wanted,
  answerOf: ({ id }) => id,
  tab: 'send-receive',
});

test.each([
  ['what is new since the press', 'second', 'SUCCESS', '5', 'second'],
  ['nothing that was there before', 'first', 'SUCCESS', '5', undefined],
  ['nothing that has failed', 'second', 'FAILED', '5', undefined],
  ['nothing else of that moment', 'second', 'SUCCESS', '6', undefined],
])('after a lost answer the history tells of %s', async (_, withdrawal_id, status, amount, found) => {
  const lists = {
    deposits: [],
    withdrawals: [{ withdrawal_id, status, amount, asset: 'USDT', type: 'WITHDRAWAL', created_at: 1 }],
    internal_deposits: [],
    internal_withdrawals: [],
    internal_deposit_perps: [],
    internal_withdrawal_perps: [],
  };
  const ask = (async () => ({ data: { data: lists } })) as unknown as Ask;
  expect(await move.lookUp!('5', ask, { since: 0, known: ['first'] })).toBe(found);
});

test('between own wallets money moves without the history, and a lost answer finds only what is new', async () => {
  const own = fundsMove({
    what: () => 'add margin',
    request: () => undefined as never,
    types: () => ['INTERNAL_DEPOSIT_PERPS'],
    matches: () => true,
    answerOf: ({ id }) => id,
    tab: 'transfer',
  });
  const note = await own.note!(undefined, () => Promise.reject(new Error('The history is down')));
  const transfer = { status: 'SUCCESS', amount: '5', asset: 'USDT', sender: 'Pro', receiver: 'Futures' };
  const historyOf = (created_at: number) =>
    (async () => ({
      data: {
        data: {
          deposits: [],
          withdrawals: [],
          internal_deposits: [],
          internal_withdrawals: [],
          internal_deposit_perps: [{ ...transfer, id: 'it', created_at }],
          internal_withdrawal_perps: [],
        },
      },
    })) as unknown as Ask;
  expect(await own.lookUp!(undefined, historyOf(Date.now() - 60_000), note)).toBeUndefined();
  expect(await own.lookUp!(undefined, historyOf(Date.now()), note)).toBe('it');
});

/*
 * Pins down the rules of `depositState` as a table, where each row's name completes the sentence
 * "a deposit that ...".
 */
import { depositState } from './depositState';

// A key that is left out means "not known", which isn't the same as false: with the wait ended and
// the time over, `hasArrived: false` gives 'expired', but no `hasArrived` gives 'open'.
test.each([
  ['waits for the money', { isAwaited: true, hasArrived: false, isTimeOver: false }, 'open'],
  [
    'goes by the exchange, not by a clock that is ahead',
    { isAwaited: true, hasArrived: false, isTimeOver: true },
    'open',
  ],
  ['has arrived, however late that is noticed', { isAwaited: false, hasArrived: true, isTimeOver: true }, 'paid'],
  [
    'has arrived, though the exchange has not said that it waits no longer',
    { hasArrived: true, isTimeOver: false },
    'paid',
  ],
  ['is over, and nothing has come', { isAwaited: false, hasArrived: false, isTimeOver: true }, 'expired'],
  ['is over, and nobody has looked for the money yet', { isAwaited: false, isTimeOver: true }, 'open'],
  ['ended before its time', { isAwaited: false, hasArrived: false, isTimeOver: false }, 'gone'],
  ['is unknown while the exchange is silent', { isTimeOver: true }, 'open'],
] as const)('a deposit that %s', (_, known, state) => expect(depositState(known)).toBe(state));

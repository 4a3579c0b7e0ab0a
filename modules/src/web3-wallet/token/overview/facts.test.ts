import { ageOf, isWebAddress } from './facts';

const now = Date.parse('2026-08-05T14:05:00');
const agoIn = (hours: number) => new Date(now - hours * 3_600_000).toISOString();

test.each([
  [0.5, '< 1H', '05 Aug 2026 13:35'],
  [-1, '< 1H', '05 Aug 2026 15:05'],
  [5, '5 hours ago', '05 Aug 2026 09:05'],
  [24, '24 hours ago', '04 Aug 2026 14:05'],
  [25, undefined, '04 Aug 2026 13:05'],
])('a token made %s hours ago', (hours, text, date) => {
  expect(ageOf(agoIn(hours), now)).toEqual({ date, hours: text });
});

test('a date that cannot be read tells no age', () => {
  expect(ageOf('soon', now)).toBeUndefined();
});

test.each([
  ['https://kopi.example/a?b=1', true],
  ['HTTP://kopi.example', true],
  ['javascript:alert(1)', false],
  [' https://kopi.example', false],
  ['dovra://web3wallet/swap', false],
  ['wc:7f6e504b@2?relay-protocol=irn', false],
  ['data:text/html,https://kopi.example', false],
  [undefined, false],
])('%s is a web address: %s', (link, expected) => {
  expect(isWebAddress(link)).toBe(expected);
});

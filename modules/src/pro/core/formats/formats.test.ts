/*
 * Pins down what the formatters of spot and futures return, mostly as tables of input and text.
 * The texts have a dot between thousands and a comma before the decimals. The last test differs
 * from the others: its functions look up their market in `useProStore`, so it fills the store
 * first.
 */
import { bn } from 'packages/utils/bn';
import { formatPerpsVolume, formatUnderlyingAsset, getPnlPercentage } from '../futures/formats';
import { useProStore } from '../stores/useProStore';
import { formatSignedCurrency, getPercentageConfig } from './changes';
import { abbreviatedNumber, roundDownByTickSize } from './numbers';
import { countDecimalsFromSymbolReference, getRupiahDecimals } from './spotDecimals';

// Short numbers are cut, not rounded: 1.999999 million stays "1,99M". Below ten there are six
// decimals whatever is asked for. 999_999.99 is formatted without a rounding mode, so that row
// also holds the default of `bn` to rounding down.
test.each([
  [1_999_999, 2, '1,99M'],
  [-2_500_000, 2, '- 2,50M'],
  [3_456_000_000, 1, '3,4B'],
  ['7000000000000', 0, '7T'],
  [999_999.99, 0, '999.999'],
  [5, 0, '5,000000'],
  [0, 2, '0'],
])('%s in short, with %i decimals, is %s', (number, decimals, text) => {
  expect(abbreviatedNumber(number, decimals)).toBe(text);
});

test('a volume is shortened from a million on', () => {
  // The first number is half a unit short of a million and must not be rounded across the limit.
  expect([999_999.5, 1_234_500].map(formatPerpsVolume)).toEqual(['999.999,5', '1,23M']);
});

test.each([
  [0.01234, '+1,23%', '1,23%', 'inkSuccess'],
  ['-0.005', '-0,50%', '0,50%', 'inkDanger'],
  [-0.1, '-10,00%', '10,00%', 'inkDanger'],
  [0, '0,00%', '0,00%', 'inkTertiary'],
  [-0.00004, '0,00%', '0,00%', 'inkTertiary'],
])('a change of %s reads %s', (changes, signed, plain, color) => {
  expect(getPercentageConfig({ changes })).toEqual({ percentage: signed, color });
  // Without the sign only the colour still tells a loss from a gain: "-0.005" reads "0,50%" in
  // `inkDanger`.
  expect(getPercentageConfig({ changes, withSymbol: false }).percentage).toBe(plain);
});

test('a sign stands before the currency', () => {
  const format = (value: string) => formatSignedCurrency({ currency: 'USDT', value });
  expect(['-12.5', '0', '1000'].map(format)).toEqual(['-USDT 12,50', 'USDT 0,00', '+USDT 1.000,00']);
});

test('a price comes down to the next step of its market', () => {
  const round = (value: string, tick?: string) => roundDownByTickSize(value, tick).toFixed();
  // 0.3 with a step of 0.1 catches binary arithmetic, where the quotient falls just short of 3 and
  // the result would be 0.2. For 17 and 5 there are three whole steps, so 15.
  expect([round('0.129', '0.01'), round('0.3', '0.1'), round('17', '5'), round('1.5')]).toEqual([
    '0.12',
    '0.3',
    '15',
    '1.5',
  ]);
});

test('profit and loss are rounded away from nothing, and are nothing without a margin', () => {
  const percentage = (unrealizedPnL: string, maintenanceMargin: string) =>
    getPnlPercentage({ unrealizedPnL: bn(unrealizedPnL), maintenanceMargin: bn(maintenanceMargin) }).toFixed();
  // 1.231 on a margin of 100 is 1.231 percent, and the third decimal lifts it to 1.24 on either
  // side of zero.
  expect([percentage('1.231', '100'), percentage('-1.231', '100'), percentage('5', '0')]).toEqual([
    '1.24',
    '-1.24',
    '0',
  ]);
});

test('a market that does not name its asset has it in its symbol', () => {
  // A name that is given wins over the symbol: the second market reads "PEPE", not "1000PEPE".
  expect([formatUnderlyingAsset('ETHUSDT-PERP', ''), formatUnderlyingAsset('1000PEPEUSDT-PERP', 'PEPE')]).toEqual([
    'ETH',
    'PEPE',
  ]);
});

test('a small price keeps the decimals of its market', () => {
  const tick = (price: string, quantity: string) => ({ priceTickSize: bn(price), quantityTickSize: bn(quantity) });
  // The cast lets these markets have nothing but the two tick sizes, which is all that the
  // functions under test read.
  const symbols = new Map([
    ['PEPE-IDR', { ...tick('0.0001', '1') }],
    ['BTC-IDR', { ...tick('5', '0.00001') }],
  ]) as unknown as ReturnType<typeof useProStore.getState>['reference']['symbols'];
  const { reference } = useProStore.getState();
  useProStore.setState({ reference: { ...reference, symbols } });
  // 0.5 lies below the threshold and gets the four decimals of the step 0.0001; 5000 doesn't, and
  // gets the default.
  expect([getRupiahDecimals(0.5, 'PEPE-IDR'), getRupiahDecimals(5000, 'PEPE-IDR')]).toEqual([4, 2]);
  expect(countDecimalsFromSymbolReference('BTC-IDR')).toBe(5);
  expect([countDecimalsFromSymbolReference('BTC-IDR', true), countDecimalsFromSymbolReference()]).toEqual([2, 2]);
});

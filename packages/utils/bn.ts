import BigNumber from 'bignumber.js';

/**
 * The decimal type of all money arithmetic: never floating point, never exponent text.
 * Rounding goes down unless a caller names another mode, so that "all of my balance" never exceeds the balance.
 */
export const bn = BigNumber.clone({
  // A text that is no number, or none at all, counts as NaN: a half-typed amount must not throw a screen away.
  STRICT: false,
  EXPONENTIAL_AT: 1e9,
  DECIMAL_PLACES: 40,
  ROUNDING_MODE: BigNumber.ROUND_DOWN,
  FORMAT: {
    groupSeparator: '.',
    groupSize: 3,
    decimalSeparator: ',',
    fractionGroupSize: 0,
    secondaryGroupSize: 0,
    prefix: '',
    suffix: '',
  },
});

export type Decimal = BigNumber;

/*
 * Checks which trigger and limit prices are taken for a take profit or stop loss on either side,
 * and which message goes with a refusal. Each table row maps prices to messages, where an empty
 * message means that the price is valid.
 */
import i18n from 'packages/i18n';
import { bn } from 'packages/utils/bn';
import { validateTrigger, validateTriggerLimitPrice } from './triggers';

// Messages come back as their keys, so the tests don't depend on a language.
beforeAll(() => void jest.spyOn(i18n, 't').mockImplementation(((key: string) => key) as never));

const price = (text: string) => (text === '' ? '' : bn(text));
const low = 'pro.futures.tpsl.trigger_price.too_low.error';
const high = 'pro.futures.tpsl.trigger_price.too_high.error';
const zero = 'pro.futures.tpsl.advanced.zero.error';

// The entry price itself is refused on both sides. Zero has its own message only where the trigger
// must lie below 100, since 0 would pass that comparison; elsewhere it is simply too low.
test.each([
  ['long', 'TP', { '110': '', '100': low, '90': low, '0': low }],
  ['long', 'SL', { '90': '', '100': high, '110': high, '0': zero }],
  ['short', 'TP', { '90': '', '100': high, '110': high, '0': zero }],
  ['short', 'SL', { '110': '', '100': low, '90': low, '0': low }],
] as const)('a %s position opened at 100 takes only some prices for its %s', (side, type, messages) => {
  const check = (triggerPrice: string) =>
    validateTrigger({ entryPrice: bn(100), isLong: side === 'long', triggerPrice: price(triggerPrice), type });
  for (const [triggerPrice, errorMessage] of Object.entries(messages)) {
    expect([triggerPrice, check(triggerPrice)]).toEqual([triggerPrice, { isValid: !errorMessage, errorMessage }]);
  }
  // A field not yet filled in is invalid, but shows no error.
  expect(check('')).toEqual({ isValid: false, errorMessage: '' });
});

const limitLow = 'pro.futures.limit_price.too_low.error';
const limitHigh = 'pro.futures.limit_price.too_high.error';

// Unlike a trigger at the entry price, a limit equal to the trigger price, here 90, is valid.
test.each([
  ['long', 'TP', { '95': '', '90': '', '85': limitLow, '0': limitLow }],
  ['long', 'SL', { '85': '', '90': '', '95': limitHigh, '0': zero }],
  ['short', 'TP', { '85': '', '90': '', '95': limitHigh, '0': zero }],
  ['short', 'SL', { '95': '', '90': '', '85': limitLow, '0': limitLow }],
] as const)('the %s of a %s position, placed at 90, takes only some limit prices', (side, type, messages) => {
  const check = (limitPrice: string) =>
    validateTriggerLimitPrice({
      isLong: side === 'long',
      limitPrice: price(limitPrice),
      triggerPrice: bn(90),
      type,
    });
  for (const [limitPrice, errorMessage] of Object.entries(messages)) {
    expect([limitPrice, check(limitPrice)]).toEqual([limitPrice, { isValid: !errorMessage, errorMessage }]);
  }
  expect(check('')).toEqual({ isValid: false, errorMessage: '' });
});

/*
 * Checks, without rendering anything, where an invoice leads and how an end given by the exchange
 * is carried over to the device's clock. The first part is a table in which each row names only
 * the fields that matter to it.
 */
import type { EWalletInvoice } from './api';
import { nextStep } from './charge/nextStep';
import { toDeviceTime } from './toDeviceTime';

const page = 'https://pay.test/1';
const app = 'wallet://pay/1';

test.each<[string, Partial<EWalletInvoice>, ReturnType<typeof nextStep>]>([
  ['nothing yet', {}, undefined],
  ['a payment that is not ready', { type: 'dana' }, undefined],
  [
    'both pages',
    { metadata: { desktop_web_checkout_url: page, mobile_web_checkout_url: app } },
    { is: 'page', link: page },
  ],
  [
    'a page and the app',
    { metadata: { mobile_web_checkout_url: page, mobile_deeplink_checkout_url: app } },
    { is: 'page', link: page },
  ],
  ['the app alone', { metadata: { mobile_deeplink_checkout_url: app } }, { is: 'app', link: app }],
  ['OVO', { type: 'ovo' }, { is: 'approval', type: 'ovo' }],
  ['too low a balance', { type: 'ovo', status_info: 'balance_error' }, { is: 'refused', why: 'balance' }],
  ['Jenius Pay without details', { type: 'jenius_pay' }, undefined],
  [
    'details of Jenius Pay',
    { type: 'jenius_pay', metadata: { request_id: '1' } },
    { is: 'approval', type: 'jenius_pay' },
  ],
  ['an unknown cashtag', { type: 'jenius_pay', status_info: 'account_error' }, { is: 'refused', why: 'account' }],
  ['another problem', { type: 'jenius_pay', status_info: 'closed' }, { is: 'refused', why: 'other' }],
])('an invoice with %s', (_what, invoice, step) => {
  // Empty metadata comes first so that a row can replace it; `nextStep` reads fields from it and
  // would throw without any.
  expect(nextStep({ metadata: {}, ...invoice })).toEqual(step);
});

test('a payment ends by the exchange’s clock, however wrong the one of the device is', () => {
  // Whole seconds from now until the converted end; rounding absorbs the milliseconds the test
  // itself takes. A missing result parses to NaN, which fails the comparison.
  const leftFor = (end: string | undefined, now: string | undefined) =>
    Math.round((Date.parse(toDeviceTime(end, now) ?? '') - Date.now()) / 1000);
  // The end lies ten minutes after the exchange's own time, so 600 seconds are left although both
  // dates are long past.
  expect(leftFor('2020-01-01T00:10:00Z', 'Wed, 01 Jan 2020 00:00:00 GMT')).toBe(600);
  const inAMinute = new Date(Date.now() + 60_000).toISOString();
  // Without the exchange's time the end counts as it stands.
  expect(leftFor(inAMinute, undefined)).toBe(60);
  expect(toDeviceTime(undefined, 'Wed, 01 Jan 2020 00:00:00 GMT')).toBeUndefined();
});

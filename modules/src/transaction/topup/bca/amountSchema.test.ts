/*
 * Checks the deposit schema at both limits and at the step of 1,000 rupiah, with an empty amount
 * too.
 */
import { createTopupBCASchema } from './amountSchema';

const schema = createTopupBCASchema(10_000, 1_000_000);

test.each([
  ['', false],
  ['9000', false],
  ['10000', true],
  ['10500', false],
  ['1000000', true],
  ['1000001', false],
])('a deposit of %j by BCA is possible: %s', (amount, isPossible) => {
  expect(schema.isValidSync({ amount })).toBe(isPossible);
});

/*
 * Builds a yup schema for an amount in digits, held to two limits and to multiples of 1,000. An
 * empty or zero amount fails even with the default minimum of 0, because the least is then 1.
 */
import i18n from 'packages/i18n';
import { bn } from 'packages/utils/bn';
import { formatNumber } from 'packages/utils/formatAmount';
import { object, string } from 'yup';

const STEP = 1000;

const rupiah = (value: number) => `Rp ${formatNumber(value, 0)}`;

/** BCA takes whole thousands: the last three digits tell whose deposit it is. */
export function createTopupBCASchema(minimum = 0, maximum = Number.POSITIVE_INFINITY) {
  // The messages get their words when the schema is made, not when it fails.
  const { t } = i18n;
  return object({
    amount: string()
      .required()
      .test('minimum', t('deposit.input.minimum', { min_amount: rupiah(minimum) }), (amount) =>
        bn(amount || 0).gte(minimum || 1),
      )
      .test('maximum', t('deposit.input.maximum', { max_amount: rupiah(maximum) }), (amount) => bn(amount).lte(maximum))
      .test('step', t('deposit.error.multiple.label', { deposit_multiple: rupiah(STEP) }), (amount) =>
        bn(amount).mod(STEP).isZero(),
      ),
  });
}

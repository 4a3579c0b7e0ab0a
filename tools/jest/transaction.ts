/** A transaction as the exchange's history tells of it, for tests that only care about some of it. */
export const transaction = (fields: object) => ({
  transaction_id: '1',
  transaction_type: 'deposit',
  status: 'success',
  created_at: '2026-03-01T05:00:00Z',
  transaction_amount: { currency: 'IDR', total_amount: '50000', transfer_amount: '50000', fee_amount: '0' },
  ...fields,
});

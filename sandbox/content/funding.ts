/*
 * Serves fixed settings for paying in and out: the order of e-wallets with their instruction
 * pages, withdrawal limits, and smallest deposits.
 */
import type { FastifyInstance } from 'fastify';

/**
 * The position here becomes `order`, from 1 for `qris` to 8 for `jenius_pay`, and the id ends both
 * instruction addresses.
 */
const order = ['qris', 'gopay', 'ovo', 'dana', 'shopeepay', 'linkaja', 'astrapay', 'jenius_pay'];

/** What steers the deposit pages without a release of the app. */
export function funding(server: FastifyInstance) {
  server.get('/e-wallet-settings', async (request) =>
    order.map((bankId, place) => ({
      bankId,
      order: place + 1,
      depositInstructionUrl_EN: `http://${request.host}/site/en/how-to-deposit/${bankId}`,
      depositInstructionUrl_ID: `http://${request.host}/site/id/how-to-deposit/${bankId}`,
    })),
  );
  server.get('/withdrawal-settings', async () => ({
    // Editors write some amounts as text.
    minimum_withdrawal_amount: '50000',
    ewallet_maximum_withdrawal_amount: 10_000_000,
    ewallet_minimum_warning_amount: 2_000_000,
    max_unverified_balance: 2_000_000,
    max_verified_balance: 20_000_000,
    max_monthly_transaction: 40_000_000,
  }));
  // The `default` row stands beside rows for single banks, here 10,000 against 20,000 for
  // `MANDIRI`.
  server.get('/minimum-deposit-amounts', async () => [
    { bankId: 'default', amount: 10_000 },
    { bankId: 'MANDIRI', amount: 20_000 },
  ]);
}

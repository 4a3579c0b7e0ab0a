/*
 * Offers rupiah deposits by bank transfer and manages the open charge at BCA. The other banks get
 * an account number made from a bank prefix and a number derived from the customer's email, and
 * need no charge. For BCA the account number is shared, so a customer first asks for a charge,
 * which reserves an amount in the exchange's deposits until it expires. While one is open it can
 * be read or cancelled, and a second is refused.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, signedIn, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { BCA_WINDOW_MS } from '../rules/deposits.ts';
import { seedOf } from '../rules/market.ts';
import { pictureOf } from './catalogue.ts';

/**
 * The prefix starts the customer's account number at a bank; BCA shows one fixed number instead.
 * The code goes out as atm_bersama.
 */
export const banks = [
  { bank_id: 'BCA', name: 'Bank Central Asia (BCA)', code: '014', prefix: '3901' },
  { bank_id: 'MANDIRI', name: 'Bank Mandiri', code: '008', prefix: '8870' },
  { bank_id: 'PERMATA', name: 'Bank Permata', code: '013', prefix: '7891' },
  { bank_id: 'BNC', name: 'Bank BNC', code: '490', prefix: '5510' },
  { bank_id: 'BRI', name: 'Bank Rakyat Indonesia (BRI)', code: '002', prefix: '1282' },
];

export const bankRecord = (request: FastifyRequest, { bank_id, name, code }: (typeof banks)[number]) => ({
  id: bank_id.toLowerCase(),
  bank_id,
  name,
  logo: pictureOf(request, `banks/${bank_id}`),
  atm_bersama: code,
  deposit_instruction_url: '',
  swift_code: '',
});

/**
 * In rupiah, both ends allowed. The same object is shown to the app and checked when a charge is
 * opened.
 */
const LIMITS = { minimum_amount: 10_000, maximum_amount: 300_000_000 };

/** Rupiah by bank transfer: a number of the customer's own at each bank, and at BCA an amount of its own. */
export function deposits(server: FastifyInstance, exchange: Exchange) {
  const { deposits } = exchange;
  // The name may be stored under either of two keys; without one the result is an empty text.
  const nameOf = ({ kyc }: Account) => String(kyc.data?.fullname ?? kyc.data?.full_name ?? '').toUpperCase();
  // Reading and cancelling both go through here, so each works only on the customer's own open BCA
  // charge and answers 404 without one.
  const openCharge = (request: FastifyRequest) => {
    const deposit = deposits.find(signedIn(exchange, request).account, 'bca');
    if (deposit) return deposit;
    throw new Refusal(404, 'err_no_charge', { en: 'No deposit is open.', id: 'Tidak ada deposit yang menunggu.' });
  };

  server.get('/v3/fund/deposit', async (request) => {
    const { account } = signedIn(exchange, request);
    // Drops the sign, keeps the last eight digits and pads with zeros, so the length is fixed. A
    // seed of -4207 becomes 00004207, and with Permata's prefix the account number is
    // 789100004207.
    const number = String(Math.abs(seedOf(account.email)) % 1e8).padStart(8, '0');
    return v3({
      user_deposit_channels: banks.map((bank) => {
        // BCA differs in three ways: its type, its shared account, and that it can be waiting for
        // a payment.
        const isBCA = bank.bank_id === 'BCA';
        return {
          ...LIMITS,
          bank_id: bank.bank_id,
          bank: bankRecord(request, bank),
          type: isBCA ? 'UNIQUE_AMOUNT_DEPOSIT' : 'VA',
          is_interbank: bank.bank_id === 'PERMATA',
          is_waiting_for_payment: isBCA && deposits.find(account, 'bca') !== undefined,
          account_number: isBCA ? '5230771188' : `${bank.prefix}${number}`,
          account_name: isBCA ? 'PT DOVRA INDONESIA' : `DOVRA QQ ${nameOf(account)}`,
        };
      }),
    });
  });

  server.get('/v3/fund/deposit/recent', async (request) => {
    // Called only for its refusal of guests; the list below is the same for each customer.
    signedIn(exchange, request);
    // Channels are written small here, while the pictures are named after the banks' ids in
    // capitals.
    const methodOf = (channel: string, channel_name: string, type: string) => ({
      ...LIMITS,
      channel,
      channel_name,
      type,
      logo_url: pictureOf(request, `banks/${channel.toUpperCase()}`),
    });
    return v3({
      deposit_methods: [
        methodOf('permata', 'Interbank', 'interbank'),
        methodOf('bca', 'Bank Central Asia (BCA)', 'bca_statement'),
        methodOf('mandiri', 'Bank Mandiri', 'va_number'),
        methodOf('qris', 'QRIS', 'qris'),
      ],
    });
  });

  server.post('/v3/fund/deposit/charge', async (request) => {
    const account = verified(exchange, request);
    const { amount } = payload(request) as { amount: number };
    // Checked before the amount, so with a charge open even an amount beyond the limits gets this
    // refusal.
    if (deposits.find(account, 'bca')) {
      throw new Refusal(400, 'err_charge_open', {
        en: 'You already have an open deposit. Pay it or cancel it first.',
        id: 'Masih ada deposit yang menunggu. Bayar atau batalkan dulu.',
      });
    }
    // Only whole thousands pass: 50,500 leaves a remainder of 500 and is refused, 50,000 leaves
    // none.
    if (amount < LIMITS.minimum_amount || amount > LIMITS.maximum_amount || amount % 1000) {
      throw new Refusal(400, 'err_amount', {
        en: "This amount can't be deposited.",
        id: 'Jumlah ini tidak bisa dideposit.',
      });
    }
    // The customer has to pay exactly this amount, which is why it is returned in place of the one
    // asked for. It is also credited in full, with no fee taken off.
    const unique = deposits.uniqueAmount(amount);
    const expires = exchange.clock.now() + BCA_WINDOW_MS;
    deposits.expect({ account, channel: 'bca', amount: unique, credit: unique, expires });
    return v3({ amount: unique });
  });
  server.get('/v3/fund/deposit/charge', async (request) => {
    const { amount } = openCharge(request);
    // The interval is the length of the whole window, not the time that is left of it.
    return v3({ amount, payment_interval_seconds: BCA_WINDOW_MS / 1000 });
  });
  server.patch('/v3/fund/deposit/cancel', async (request) => {
    deposits.drop(openCharge(request));
    return v3({});
  });
}

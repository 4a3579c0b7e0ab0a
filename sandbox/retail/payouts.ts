/*
 * Keeps the bank accounts and e-wallets a customer can withdraw to. Both kinds sit in one payouts
 * list on the account and are told apart by bank_id alone when they are read. A new entry starts
 * as pending, and a timer on the exchange's clock approves it after ten seconds.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { payload, Refusal, signedIn, v3, verified } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { pictureOf } from './catalogue.ts';
import { bankRecord, banks } from './deposits.ts';

/** Where a customer's rupiah can go. */
export type Payout = {
  id: string;
  bank_id: string;
  account_number: string;
  fullname: string;
  verification_status: 'pending' | 'approved' | 'rejected';
  verification_status_comment: string;
};

const CHECK_MS = 10_000;
const eWallets = ['OVO', 'GoPay', 'DANA'].map((name) => ({ id: name, bank_id: name.toLowerCase(), name }));
/**
 * Compares with the lower-case form, so gopay is an e-wallet and GoPay is not. Whatever matches no
 * e-wallet is listed as a bank.
 */
const isEWallet = ({ bank_id }: { bank_id: string }) => eWallets.some((one) => one.bank_id === bank_id);

/** Accounts at banks and e-wallets that money is withdrawn to. Each is checked before it can be used. */
export function payouts(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/banks/list', async (request) => v3({ bank: banks.map((bank) => bankRecord(request, bank)) }));
  server.get('/v3/wd/ewallets/list', async (request) =>
    v3({ ewallet: eWallets.map((one) => ({ ...one, logo: pictureOf(request, `banks/${one.name.toUpperCase()}`) })) }),
  );
  server.get('/v3/banks', async (request) =>
    v3({ bank: signedIn(exchange, request).account.payouts.filter((payout) => !isEWallet(payout)) }),
  );
  server.get('/v3/wd/ewallets', async (request) =>
    v3({ ewallet: signedIn(exchange, request).account.payouts.filter(isEWallet) }),
  );

  server.post('/v3/banks', async (request) => {
    const account = verified(exchange, request);
    const { account_number, bank_id, fullname } = payload(request) as Payout;
    // The number is 6 to 20 digits without spaces or dashes. A missing number fails as well, since
    // the test reads it as the word undefined.
    if (!/^\d{6,20}$/.test(account_number) || !fullname) {
      throw new Refusal(400, 'err_account_number', {
        en: 'Check the account number.',
        id: 'Cek lagi nomor rekeningnya.',
      });
    }
    const payout: Payout = {
      id: randomUUID(),
      bank_id,
      account_number,
      fullname,
      verification_status: 'pending',
      verification_status_comment: '',
    };
    account.payouts.push(payout);
    exchange.clock.at(exchange.clock.now() + CHECK_MS, () => {
      // Only a pending entry is approved, so a rejection set during the wait stands.
      if (payout.verification_status === 'pending') payout.verification_status = 'approved';
    });
    return v3({});
  });

  server.delete('/v3/banks', async (request) => {
    const { account } = signedIn(exchange, request);
    const { account_number, bank_id } = payload(request) as Payout;
    // Both number and bank have to match, so the same number at another bank stays. Removing an
    // entry that isn't there changes nothing and still succeeds.
    account.payouts = account.payouts.filter((one) => one.account_number !== account_number || one.bank_id !== bank_id);
    return v3({});
  });
}

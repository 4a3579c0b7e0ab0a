/*
 * Takes money out of the Pro wallet in two steps. A create route checks the request and leaves a
 * function in the waiting map under a withdrawal id; confirm-withdrawal runs that function once
 * the codes are right, then removes it. Until then nothing is sent or written to the history. The
 * map lives in memory and is shared by the routes, and for banks a second map ties each
 * idempotency key to its id.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { isAddressOn } from '../retail/addresses.ts';
import { payoutTime, settleWithdrawal } from '../retail/withdrawals.ts';
import { toUnits } from '../rules/amounts.ts';
import { sendCode } from '../rules/codes.ts';
import { networks } from '../rules/networks.ts';
import { FIAT_FEE } from './funds.ts';
import { type Codes, isProven, levelOf } from './proofs.ts';
import { proCustomer } from './signed.ts';

/**
 * The owner of the address is given in one of two ways: by the id of an address saved before, or
 * by name and residence. The route tells them apart by whether travel_rule_id is present.
 */
type OnChain = { amount: string; asset: string; network: string; to_address?: string; to_memo?: string } & (
  | { travel_rule_id: string }
  | { full_name: string; residential_address: string }
);
type ToCustomer = { amount: string; asset: string; username: string; message?: string };
/**
 * channel_title is compared with the bank_id of the customer's payouts, so it carries the bank's
 * id.
 */
type ToBank = Record<'account_number' | 'amount' | 'beneficiary_name' | 'channel_title' | 'idempotency_key', string>;

/** Money that waits for the customer's codes, and what happens once they are right. */
type Waiting = { account: Account; carryOut: () => void };

const paramsOf = <Params>(request: FastifyRequest) => (request.body as { params: Params }).params;
const refuse = (code: string, en: string, id: string) => new Refusal(400, code, { en, id });

/** Money on its way out of the Pro wallet: to an address, to another customer, to a bank. None leaves without codes. */
export function proWithdrawals(server: FastifyInstance, exchange: Exchange) {
  const { clock, history, ledger, sends } = exchange;
  const answer = (data: object) => ({ data, timestamp: clock.now() });
  const waiting = new Map<string, Waiting>();
  /** A withdrawal to a bank that is asked for twice with the same key is the same one. */
  const byKey = new Map<string, string>();

  // The result of isProven is dropped: the call without codes is made only for what missingProof
  // does on the way. As isProven catches whatever that throws, the customer gets the id and the
  // level in either case. Asking again under the same id replaces the function that waits.
  const ask = (account: Account, withdrawal_id: string, carryOut: () => void) => {
    waiting.set(withdrawal_id, { account, carryOut });
    isProven(exchange, account, {});
    return answer({ withdrawal_id, verification_level: levelOf(account) });
  };
  /** What is asked for has to be there before anybody types a code. */
  const unitsOf = (account: Account, asset: string, amount: string, fee = 0n) => {
    const { code, decimals } = exchange.coin(asset);
    const units = toUnits(amount, decimals);
    // The fee is part of the amount, so the amount has to exceed it: with a fee of 5 units, 5 is
    // refused and 6 passes. Without a fee this still refuses zero. For the same reason the balance
    // is compared with the units alone, not with units plus fee.
    if (units <= fee) throw refuse('err_min_amount', 'This amount is too small.', 'Jumlah ini terlalu kecil.');
    if (units > ledger.balance(account.id, code, 'pro')) {
      throw refuse('err_user_balance', 'Your balance is too low.', 'Saldo kamu kurang.');
    }
    return units;
  };

  server.post('/v1/private/create-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const withdrawal = paramsOf<OnChain>(request);
    const id = randomUUID();
    const { amount, asset, network: chain, to_address: address, to_memo: memo } = withdrawal;
    // Nobody is named where only the road of such requests is tried.
    if (!address) return ask(account, id, () => {});
    const coin = exchange.coin(asset);
    // The request names the chain by its blockchain, while isAddressOn needs our own network name,
    // so the coin's networks are searched first. A chain that the coin isn't on gets the same
    // refusal as a malformed address.
    const network = coin.networks.find(({ name }) => networks[name].blockchain === chain);
    if (!network || !isAddressOn(address, network.name)) {
      throw refuse('err_invalid_address', 'Check the address.', 'Cek lagi alamatnya.');
    }
    // A travel_rule_id counts only together with the very address it was saved for, among this
    // customer's own entries. Otherwise both texts must be filled in, as an empty one is falsy and
    // leads to the refusal below.
    const isOwnerKnown =
      'travel_rule_id' in withdrawal
        ? account.proAddresses?.some(
            (entry) =>
              'address' in entry && entry.address === address && entry.travel_rule_id === withdrawal.travel_rule_id,
          )
        : withdrawal.full_name && withdrawal.residential_address;
    if (!isOwnerKnown) {
      throw refuse('err_travel_rule', 'Tell us whose address this is.', 'Beri tahu alamat ini milik siapa.');
    }
    const units = unitsOf(account, asset, amount, sends.feeOf(coin));
    const route = { coin, network };
    // Runs before ask, so a recipient refused here never gets a withdrawal id or a place in
    // waiting.
    sends.checkRecipient(account, route, { address, memo });
    return ask(account, id, () => sends.fromPro(account, route, { address, memo }, units, id));
  });

  server.post('/v1/fe-api/create-offchain-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const { amount, asset, username, message } = paramsOf<ToCustomer>(request);
    const coin = exchange.coin(asset);
    const units = unitsOf(account, asset, amount);
    const recipient = [...exchange.accounts.values()].find((other) => other.username.username === username);
    if (!recipient) throw refuse('err_unknown_username', 'Nobody has this username.', 'Username ini tidak ada.');
    if (recipient === account) throw refuse('err_own_username', 'This is you.', 'Ini akun kamu sendiri.');
    const id = randomUUID();
    // The money goes to another customer, but a route needs a network all the same, so the coin's
    // first one is taken. This relies on every coin having at least one.
    const route = { coin, network: coin.networks[0]! };
    return ask(account, id, () => sends.toCustomer(account, recipient, route, units, { message, wallet: 'pro', id }));
  });

  server.post('/v1/fe-api/create-fiat-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const { account_number, amount, beneficiary_name, channel_title, idempotency_key } = paramsOf<ToBank>(request);
    const known = byKey.get(idempotency_key);
    // An id that is known but no longer waiting has been carried out, so it is only repeated and
    // no second payout begins. One that still waits goes through all the checks again and keeps
    // its id, now with the latest amount.
    if (known && !waiting.has(known)) return answer({ withdrawal_id: known });
    const payout = account.payouts.find(
      (one) => one.account_number === account_number && one.bank_id === channel_title,
    );
    // Without a matching payout the status is undefined, which differs from 'approved', so the
    // second half is never read on a missing payout.
    if (payout?.verification_status !== 'approved' || payout.fullname !== beneficiary_name) {
      throw refuse('err_withdrawal', 'Choose another bank account.', 'Pilih rekening bank lain.');
    }
    const units = unitsOf(account, 'IDR', amount, BigInt(FIAT_FEE));
    const id = known ?? randomUUID();
    byKey.set(idempotency_key, id);
    return ask(account, id, () => {
      const { bank_id, fullname } = payout;
      const withdrawal = history.begin({
        id,
        account: account.id,
        type: 'withdraw',
        paid: { currency: 'IDR', units, fee: BigInt(FIAT_FEE), wallet: 'pro' },
        more: { correspondent_address: { bank_account: { bank_id, fullname, account_number } } },
      });
      // Counted from the moment of confirmation, since this function runs only then. The history
      // entry exists at once and is settled later by the clock.
      clock.at(payoutTime(clock.now(), 0), () => settleWithdrawal(exchange, withdrawal));
    });
  });

  server.post('/v1/fe-api/confirm-withdrawal', async (request) => {
    const account = proCustomer(exchange, request);
    const { withdrawal_id = '', ...codes } = paramsOf<Codes & { withdrawal_id?: string }>(request);
    const withdrawal = waiting.get(withdrawal_id);
    // Whose withdrawal it is gets checked before the codes, so codes sent with an unknown or
    // foreign id are never tried. Such an id and a wrong code get the same answer, the level once
    // more.
    if (withdrawal?.account !== account || !isProven(exchange, account, codes)) {
      return answer({ withdrawal_id, verification_level: levelOf(account) });
    }
    // Carried out first and removed afterwards: if carryOut throws, the entry stays and can be
    // confirmed again. The removal is also what tells create-fiat-withdrawal that a key is done.
    withdrawal.carryOut();
    waiting.delete(withdrawal_id);
    return answer({ withdrawal_id, status: 'processing' });
  });
  server.post('/v1/fe-api/resend-otp', async (request) => {
    const account = proCustomer(exchange, request);
    // A channel given here stays on the account for later codes; without one the present channel
    // is kept.
    account.channel = paramsOf<{ channel?: Account['channel'] }>(request).channel ?? account.channel;
    sendCode(exchange, account);
    return answer({});
  });
}

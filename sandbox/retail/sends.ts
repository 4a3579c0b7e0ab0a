/*
 * Quotes the cost of sending crypto and carries out sends to addresses and to other customers. The
 * quote route computes fees and totals without moving anything. Both sending routes go through
 * carryOut, which checks the account and its codes and converts the amount before it calls the
 * route's own function. Limits, fees and the transfers themselves belong to exchange.sends, and
 * amounts are handled as bigint in the smallest unit of the coin.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, signedIn, v2, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from '../rules/amounts.ts';
import { missingProof } from '../rules/codes.ts';
import type { Recipient } from '../rules/sends.ts';
import { isAddressOn, tokenOf } from './addresses.ts';

/**
 * transferAmount is already in the smallest unit and goes straight into BigInt, so it can't have
 * decimals. In Send the amount is in whole coins.
 */
type Quote = {
  currency: string;
  toAddress: Partial<Recipient> & { username?: string };
  transferAmount: string | number;
  useMax: boolean;
  isUseStakingBenefitQuota?: boolean;
};
/**
 * transfer_amount is a decimal text: "0.5" of a coin with 8 decimals becomes 50000000 units.
 */
type Send = {
  currency: string;
  transfer_amount: string;
  is_use_staking_benefit_quota?: boolean;
  to_address: Recipient;
  username?: string;
  message?: string;
  theme_image?: { title?: string; url?: string };
};

/** Crypto on its way to an address or to another customer. */
export function sends(server: FastifyInstance, exchange: Exchange) {
  const { ledger, sends } = exchange;

  // extraFees is called with a single unit just to get the names and percentages. No amount is
  // known yet, so amountInDecimal is 0.
  server.get('/v2/wallet/transfer/fees', async () =>
    v2(
      exchange.coins.map((coin) => ({
        currencyGroup: coin.code,
        wallets: coin.networks.map(({ tokenSymbol }) => ({
          tokenSymbol,
          fee: String(sends.feeOf(coin)),
          additionalFees: sends.extraFees(coin, 1n).map(({ name, percentage, crypto_asset }) => ({
            cryptoAsset: crypto_asset,
            name,
            percentage,
            amountInDecimal: '0',
          })),
        })),
      })),
    ),
  );

  /** Answers amounts above the balance too: the app compares. */
  server.post('/v2/wallet/fee', async (request) => {
    const account = verified(exchange, request);
    const { currency, toAddress, transferAmount, useMax, isUseStakingBenefitQuota: isFree } = payload(request) as Quote;
    const { coin } = tokenOf(exchange, currency);
    // Sends to a username cost no network fee and no extra fees.
    const fee = toAddress.username ? 0n : sends.feeOf(coin);
    const balance = ledger.balance(account.id, coin.code);
    // A free send takes the fee out of the total, but feeAmount below still shows what it would
    // have been.
    const networkFee = isFree ? 0n : fee;
    // The network fee comes off first: with a balance of 1000 and a fee of 50, mostFor gets 950.
    // To a username the whole balance can go.
    const most = toAddress.username ? balance : sends.mostFor(coin, balance - networkFee);
    const units = useMax ? most : BigInt(transferAmount);
    // Checked only for the maximum, which is zero or less when the balance can't cover the fee.
    if (useMax && units <= 0n) {
      throw new Refusal(400, 'err_user_balance', { en: 'Your balance is too low.', id: 'Saldo kamu kurang.' });
    }
    const additional_fees = toAddress.username ? [] : sends.extraFees(coin, units);
    // With 900 units, extra fees of 9 and a network fee of 50, the total is 959.
    const extra = additional_fees.reduce((sum, { amount }) => sum + BigInt(amount), 0n);
    return v2({ feeAmount: String(fee), totalAmount: String(units + extra + networkFee), additional_fees });
  });

  server.get('/v2/wallet/send-limit/:symbol', async (request) => {
    const { account } = signedIn(exchange, request);
    const route = tokenOf(exchange, (request.params as { symbol: string }).symbol);
    return v2({ daily_quota: sends.dailyLimit(route), remaining_quota: sends.remainingLimit(account, route) });
  });

  server.get('/v2/staking/benefits/free-send', async (request) => {
    const { account } = signedIn(exchange, request);
    return v2({ quota_daily: sends.freeSendsOf(account), quota_left: sends.freeSendsLeft(account) });
  });

  /** Coins leave only with the customer's codes. */
  const carryOut = async (request: FastifyRequest, send: (account: Account, fields: Send, units: bigint) => string) => {
    const account = verified(exchange, request);
    const fields = payload(request) as Send;
    // Runs before the amount is converted and before the route's own checks. If a code is still
    // wanted, the answer says so as a normal reply and nothing is sent; the app has to repeat the
    // whole request with the codes.
    const wanted = missingProof(exchange, account, payload(request));
    if (wanted) return v3(wanted);
    const { coin } = tokenOf(exchange, fields.currency);
    return v3({ transaction_id: send(account, fields, toUnits(fields.transfer_amount, coin.decimals)) });
  };

  server.post('/v3/wallet/sendout', (request) =>
    carryOut(request, (account, { currency, to_address, is_use_staking_benefit_quota: isFree = false }, units) => {
      const route = tokenOf(exchange, currency);
      // The address is checked against the network that the currency stands for, as one coin can
      // have several networks.
      if (!isAddressOn(to_address.address, route.network.name)) {
        throw new Refusal(400, 'err_invalid_address', { en: 'Check the address.', id: 'Cek lagi alamatnya.' });
      }
      // The quota matters only when the customer asks for a free send; a paid one goes on without
      // it.
      if (isFree && !sends.freeSendsLeft(account)) {
        throw new Refusal(400, 'err_no_free_send', {
          en: 'You have no free sends left today.',
          id: 'Kirim gratis hari ini sudah habis.',
        });
      }
      return sends.toAddress(account, route, to_address, units, isFree).id;
    }),
  );

  server.post('/v3/wallet/internal-transfer', (request) =>
    carryOut(request, (account, { currency, username, message, theme_image }, units) => {
      // The username must match exactly; a miss is refused before any transfer starts.
      const recipient = [...exchange.accounts.values()].find((other) => other.username.username === username);
      if (!recipient) {
        throw new Refusal(404, 'err_username_not_found', {
          en: 'Nobody on Dovra has this username.',
          id: 'Username ini tidak ada di Dovra.',
        });
      }
      // The picture is optional, and without one both fields stay undefined.
      const card = { themeImage: theme_image?.url, themeImageTitle: theme_image?.title };
      return sends.toCustomer(account, recipient, tokenOf(exchange, currency), units, { message, card }).id;
    }),
  );
}

import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, signedIn, v3, verified } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toUnits } from '../rules/amounts.ts';
import type { OpenDeposit } from '../rules/deposits.ts';
import { strangersAddress, strangersPage } from '../site/pages.ts';
import { pictureOf } from './catalogue.ts';

const READY_MS = 2000;
const OPEN_MS = 10 * 60_000;
const LIMITS = { minimum_amount: 10_000, maximum_amount: 10_000_000 };

type EWallet = {
  name: string;
  /** The share of a deposit that is kept, in per cent. */
  fee: number;
  /** Customers say yes in the app on their own, are led into the app, or pay on a web page or by a code. */
  pays: 'approval' | 'app' | 'page' | 'code';
};

const byChannel: Record<string, EWallet | undefined> = {
  gopay: { name: 'GoPay', fee: 2, pays: 'app' },
  ovo: { name: 'OVO', fee: 2, pays: 'approval' },
  dana: { name: 'DANA', fee: 2, pays: 'page' },
  shopeepay: { name: 'ShopeePay', fee: 2, pays: 'app' },
  linkaja: { name: 'LinkAja', fee: 2, pays: 'page' },
  astrapay: { name: 'AstraPay', fee: 2, pays: 'page' },
  jenius_pay: { name: 'Jenius Pay', fee: 1, pays: 'approval' },
  qris: { name: 'QRIS', fee: 1, pays: 'code' },
};

const notFound = () =>
  new Refusal(404, 'err_not_found', { en: "We couldn't find this deposit.", id: 'Deposit tidak ditemukan.' });

function eWalletOf(channel: string): EWallet {
  const eWallet = byChannel[channel];
  if (eWallet) return eWallet;
  throw notFound();
}

/** One rule for what is shown, asked for and credited. */
function costOf(channel: string, amount: number) {
  const percentage = eWalletOf(channel).fee;
  const fee = Math.floor((amount * percentage) / 100);
  return { fee: { amount: String(fee), percentage: String(percentage) }, credit: amount - fee };
}

type Wanted = { account: Account; channel: string; amount: unknown; identifier?: string };

/** Asks a customer for so much, and refuses what is beyond the limits. */
export function openDeposit({ clock, deposits }: Exchange, { amount: typed, ...wanted }: Wanted): OpenDeposit {
  const amount = Number(toUnits(typed, 0));
  if (amount < LIMITS.minimum_amount || amount > LIMITS.maximum_amount) {
    throw new Refusal(400, 'err_amount', {
      en: "This amount can't be deposited.",
      id: 'Jumlah ini tidak bisa dideposit.',
    });
  }
  const { credit } = costOf(wanted.channel, amount);
  return deposits.expect({ ...wanted, amount, credit, expires: clock.now() + OPEN_MS });
}

/** Rupiah from e-wallets. */
export function eWallets(server: FastifyInstance, exchange: Exchange) {
  server.get('/v3/ewallets/deposit', async (request) =>
    v3({
      ewallet_configs: Object.entries(byChannel).map(([channel, eWallet]) => ({
        ...LIMITS,
        channel,
        logo_url: pictureOf(request, `banks/${encodeURIComponent(eWallet!.name)}`),
      })),
    }),
  );

  server.get('/v3/ewallets/deposit/calculate', async (request) => {
    const { type = '', amount } = request.query as Record<string, string>;
    const { fee, credit } = costOf(type, Number(toUnits(amount, 0)));
    return v3({ fee, total_amount: String(credit) });
  });

  /** Jenius Pay knows everybody but "$unknown"; "$empty" has no money. */
  server.post('/v3/ewallets/deposit/charge', async (request) => {
    const account = verified(exchange, request);
    const { type = '', amount, identifier } = payload(request) as Record<string, string | undefined>;
    if (type === 'jenius_pay' && (!identifier?.slice(1) || identifier === '$unknown')) {
      throw new Refusal(400, 'err_cashtag', { en: 'Invalid cashtag', id: 'Cashtag tidak valid' });
    }
    return v3({ invoice_id: openDeposit(exchange, { account, channel: type, amount, identifier }).id });
  });

  /** Says nothing until the e-wallet has prepared the payment. */
  server.get('/v3/ewallets/deposit/charge', async (request) => {
    const { account } = signedIn(exchange, request);
    const { id } = request.query as { id?: string };
    const deposit = exchange.deposits.byId(id);
    if (deposit?.account !== account) throw notFound();
    const { channel, amount, identifier, expires } = deposit;
    if (exchange.clock.now() < expires - OPEN_MS + READY_MS) return v3({});
    const { fee, credit } = costOf(channel, amount);
    return v3({
      type: channel,
      status_info: identifier === '$empty' ? 'balance_error' : '',
      metadata: waysToPay(request, deposit),
      identifier,
      expired_date: new Date(expires).toISOString(),
      fee,
      // OVO names what it takes from the customer, the others what arrives.
      total_amount: String(channel === 'ovo' ? amount : credit),
    });
  });
}

function waysToPay(request: FastifyRequest, { channel, id }: OpenDeposit) {
  const { pays } = eWalletOf(channel);
  const page = strangersAddress(request, `checkout/${id}`);
  if (pays === 'page') return { desktop_web_checkout_url: page, mobile_web_checkout_url: page };
  return pays === 'app' ? { mobile_deeplink_checkout_url: `${channel}://pay/${id}` } : { request_id: id };
}

/** The page on which an e-wallet takes the payment. It is no page of the exchange, and leads back to one. */
export function checkout(server: FastifyInstance, { deposits }: Exchange) {
  const find = (request: FastifyRequest) => {
    const deposit = deposits.byId((request.params as { id: string }).id);
    if (deposit) return deposit;
    throw notFound();
  };
  const backTo = (request: FastifyRequest, page: string) => `http://127.0.0.1:${request.port}/site/${page}`;

  server.get('/checkout/:id', async (request, reply) => {
    const { id, channel, amount } = find(request);
    const title = `${eWalletOf(channel).name}: Rp ${amount.toLocaleString('id')}`;
    const links = `<a href="${id}/pay">Pay</a><a href="${id}/cancel">Cancel</a>`;
    // Like real ones it keeps itself out of other pages.
    reply.header('x-frame-options', 'DENY').type('text/html; charset=utf-8');
    return reply.send(strangersPage(title, links));
  });
  server.get('/checkout/:id/pay', async (request, reply) => {
    const deposit = find(request);
    deposits.settle(deposit, eWalletOf(deposit.channel).name);
    return reply.redirect(backTo(request, 'deposit-paid'));
  });
  server.get('/checkout/:id/cancel', async (request, reply) => {
    deposits.drop(find(request));
    return reply.redirect(backTo(request, 'deposit-canceled'));
  });
}

/*
 * Builds a customer's inbox at the moment it is read, without storing any notices. Successful
 * transactions and the devices on the account are each turned into notices in the customer's
 * language, then filtered by type, sorted with the newest first and cut into pages.
 */
import type { FastifyInstance } from 'fastify';
import { languageOf, signedIn, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { toText } from '../rules/amounts.ts';
import type { Transaction } from '../rules/history.ts';

/**
 * The type is what the inbox filters by, and it leaves as product_type. The time is in
 * milliseconds until the answer turns it into ISO text.
 */
type Notice = { type: string; time: number; title: string; body: string; deeplink?: string };

/** What the exchange tells a customer of what they have done, such as a purchase or a log-in on another device. */
export function inbox(server: FastifyInstance, exchange: Exchange) {
  // Returns a list so that a transaction with nothing to tell gives an empty one, which flatMap
  // drops.
  const ofMoney = ({ id, type, time, received }: Transaction, language: 'en' | 'id'): Notice[] => {
    const isEnglish = language === 'en';
    const amountOf = ({ currency, units }: { currency: string; units: bigint }) =>
      `${toText(units, exchange.coin(currency).decimals)} ${currency}`;
    const more = { type: 'retail', time, deeplink: `/transaction/${id}` };
    // Receiving rupiah means the customer sold, and a sale brings no notice.
    if (type === 'trading' && received && received.currency !== 'IDR') {
      const { currency } = received;
      return [
        {
          ...more,
          title: isEnglish ? `${currency} Successfully Bought` : `Berhasil Membeli ${currency}`,
          body: isEnglish ? `You now have ${amountOf(received)} more.` : `Saldo kamu bertambah ${amountOf(received)}.`,
        },
      ];
    }
    if (type !== 'deposit' || !received) return [];
    // Units are read as whole rupiah and grouped the Indonesian way: 1500000 becomes "Rp
    // 1.500.000".
    const rupiah = `Rp ${Number(toText(received.units, 0)).toLocaleString('id-ID')}`;
    return [
      {
        ...more,
        title: isEnglish ? 'Deposit received' : 'Deposit diterima',
        body: isEnglish ? `${rupiah} is in your wallet.` : `${rupiah} sudah masuk ke wallet kamu.`,
      },
    ];
  };

  const ofDevices = ({ devices }: Account, language: 'en' | 'id'): Notice[] =>
    devices.map(({ device_name, last_login }) => ({
      type: 'global',
      time: Date.parse(last_login),
      title: language === 'en' ? 'Login from New Device' : 'Login dari Perangkat Baru',
      body: language === 'en' ? `You logged in on ${device_name}.` : `Kamu masuk di ${device_name}.`,
      deeplink: '/user/devices',
    }));

  server.get('/v3/inbox', async (request) => {
    const { account } = signedIn(exchange, request);
    const { type = 'all', page = '1', limit = '20' } = request.query as Record<string, string | undefined>;
    const language = languageOf(request);
    const done = exchange.history.of(account.id).filter(({ status }) => status === 'success');
    // Here 'all' leaves out the log-ins, which are of type 'global' and have to be asked for by
    // that name.
    const notices = [...ofDevices(account, language), ...done.flatMap((each) => ofMoney(each, language))]
      .filter((notice) => (type === 'all' ? notice.type !== 'global' : notice.type === type))
      .sort((one, other) => other.time - one.time);
    // Page 2 with a limit of 20 starts at 20. A page past the end is empty.
    const first = (Number(page) - 1) * Number(limit);
    return v3({
      inboxes: notices.slice(first, first + Number(limit)).map(({ time, type: product_type, ...notice }) => ({
        ...notice,
        product_type,
        created_at: new Date(time).toISOString(),
      })),
    });
  });
}

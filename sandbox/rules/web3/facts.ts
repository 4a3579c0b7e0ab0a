import type { Exchange } from '../../exchange.ts';
import { scatter, seedOf } from '../market.ts';
import type { Token } from './tokens.ts';

const DAY = 86_400_000;

/** Never with an exponent. */
export const plain = (value: number, places = 2): string =>
  value
    .toFixed(places)
    .replace(/(\.\d*?)0+$/, '$1')
    .replace(/\.$/, '');

/** What is known of a token beside its price; amounts are in dollars. Of some nobody knows everything. */
export function factsOf(exchange: Exchange, token: Token) {
  const now = exchange.clock.now();
  const price = exchange.web3.price(token);
  const seed = seedOf(`${token.name} ${token.chain}`);
  /** From 0 to 1, each figure has a number of its own. */
  const part = (figure: number) => (scatter(seed, figure, 0) + 1) / 2;
  const dollars = (rupiah: number) => rupiah / exchange.market.price('USDT');

  // Strangers' tokens are worth a hundred thousand to a billion dollars in all.
  const usual = 10 ** (5 + 4 * part(1)) / dollars(token.price?.base ?? 1);
  const max = token.coin ? exchange.coin(token.coin).supply : 10 ** Math.ceil(Math.log10(usual));
  const circulating = token.coin ? max : usual;
  const cap = price && dollars(price * circulating);
  const volume = cap && cap * (0.002 + 0.1 * part(3));
  const bought = volume && volume * (0.3 + 0.4 * part(4));
  const age = (token.price?.since ?? 30 + 1200 * part(5)) * DAY;
  const name = token.name.toLowerCase().replaceAll(' ', '-');
  const page = (host: string) => (part(6) > 0.15 ? `https://${host}.example/${name}` : undefined);
  const links = token.isFalse
    ? {
        // Whoever follows one of these has lost their money.
        website: 'javascript:document.title=JSON.stringify(localStorage)',
        x: 'dovra://web3wallet/swap',
        telegram: 'wc:7f6e504b@2?relay-protocol=irn&symKey=58a1',
        discord: 'data:text/html,<script>alert(1)</script>',
      }
    : { website: `https://${name}.example`, x: page('x'), telegram: page('telegram'), discord: page('discord') };

  // One in ten is so new to the service that counts that it has no total yet.
  const isCounted = token.isPinned || part(7) > 0.1;
  return {
    market_cap: isCounted && cap !== undefined ? plain(cap) : undefined,
    daily_volume: volume === undefined ? undefined : plain(volume),
    liquidity: volume === undefined ? undefined : plain(volume * (0.5 + part(8))),
    token_created_at: new Date(now - age).toISOString(),
    buy_24h: bought === undefined ? undefined : plain(bought),
    sell_24h: bought === undefined ? undefined : plain(volume! - bought),
    holder: plain(20 + circulating ** 0.5 * part(9), 0),
    top_10_holder_percent: plain(3 + 60 * part(10), 4),
    circulating_supply: plain(circulating, 0),
    max_supply: token.isNative ? undefined : plain(max, 0),
    ...links,
  };
}

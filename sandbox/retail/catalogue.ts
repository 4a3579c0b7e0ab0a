/*
 * Serves the list of coins and the switches that say what can be done with each token. Both routes
 * read the coins from the shared exchange on each request and keep no state of their own. The
 * first turns coins into currency records with links to pictures, hashes the whole answer and
 * compares the hash with the one the client sends. The second gives one row per token name and
 * lets settings held by the exchange override the defaults. The two record helpers are exported
 * and need the request, because picture links are built from its host.
 */
import { createHash } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { v2 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import type { Coin } from '../rules/coins.ts';
import { networks } from '../rules/networks.ts';

export const pictureOf = (request: FastifyRequest, path: string) => `http://${request.host}/pictures/${path}.svg`;

/** A currency as the catalogue tells of it. */
export const currencyRecord = (exchange: Exchange, request: FastifyRequest, coin: Coin) => ({
  currency_id: coin.id,
  currencyGroup: coin.code,
  currencySymbol: coin.symbol,
  name: coin.name,
  color: coin.color,
  logo: pictureOf(request, `coins/${coin.code}`),
  decimal_point: coin.decimals,
  is_upcoming: exchange.isUpcoming(coin),
  listingDate: coin.listedAt,
  wallets: coin.networks.map(({ name, id, tokenSymbol, decimals }) => ({
    tokenSymbol,
    blockchain: networks[name].blockchain,
    blockchainName: networks[name].blockchainName,
    tokenType: networks[name].tokenType,
    logo: pictureOf(request, `networks/${name}`),
    decimal_point: decimals,
    currencyGroup: coin.code,
    currency_id: id,
    listingDate: coin.listedAt,
  })),
});

/** The currencies that customers can hold, and what can be done with each right now. */
export function catalogue(server: FastifyInstance, exchange: Exchange) {
  /** An unchanged list costs an empty answer. */
  server.get('/v2/wallet/supportedCurrencies', async (request, reply) => {
    const { is_allow_upcoming } = request.query as { is_allow_upcoming?: string };
    // Coins that are gone stay out in either case; upcoming ones appear only for the exact text
    // 'true'.
    const coins = exchange.coins.filter(
      (coin) => !coin.isGone && (is_allow_upcoming === 'true' || !exchange.isUpcoming(coin)),
    );
    const answer = v2(coins.map((coin) => currencyRecord(exchange, request, coin)));
    // The tag covers the finished answer, so a change in any record gives a new one. Picture links
    // hold the host, so the same list has another tag under another host name.
    const tag = createHash('sha1').update(JSON.stringify(answer)).digest('hex');
    reply.header('x-dovra-etag', tag);
    return request.headers['if-none-match'] === tag ? reply.code(304).send() : answer;
  });

  /** Switches are asked for by the code of a coin, and by the symbol that it has on a network. */
  server.get('/v2/dovra-settings/tokens', async (request) => {
    const { token: wanted } = request.query as { token?: string };
    const results = exchange.coins.flatMap((coin) => {
      // The set keeps a coin from getting two rows where its code is also its symbol on a network.
      const tokens = new Set([coin.code, ...coin.networks.map(({ tokenSymbol }) => tokenSymbol)]);
      const isOpen = !exchange.isUpcoming(coin);
      // The coin amount worth 20,000 at the base price, rounded to one significant digit. At a
      // price of 1,500 that is 13.33, toPrecision gives "1e+1", and Number turns it back so that
      // the text reads "10".
      const smallest = String(Number((20_000 / coin.basePrice).toPrecision(1)));
      // The settings are spread last so that they win over the defaults above them; a token
      // without settings spreads undefined, which adds nothing.
      return [...tokens].map((token) => ({
        token,
        isMarketVisible: !coin.isGone,
        isTradingEnabled: isOpen,
        isLimitOrderEnabled: isOpen,
        isSendBlockchainVisible: true,
        isSendBlockchainEnabled: isOpen,
        isSendInternalEnabled: isOpen,
        isReceiveBlockchainVisible: true,
        isReceiveBlockchainEnabled: isOpen,
        minReceiveAmount: smallest,
        minSendAmount: smallest,
        ...exchange.tokenSettings[token],
      }));
    });
    return v2({ results: results.filter(({ token }) => !wanted || token === wanted) });
  });
}

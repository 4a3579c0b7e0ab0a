/*
 * Registers a token market on the server: networks, trending and searched tokens, charts,
 * overviews and prices, plus a watchlist that can be read and replaced. Handlers that build token
 * records first go through `asked`, which checks the request and then awaits
 * `web3.chains.begin()`, since the records and the search may need contract addresses. Figures
 * come from `factsOf` and prices from `web3.price`; both are read again for each request and
 * nothing is cached here.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { payload, Refusal, v3 } from '../answers.ts';
import type { Account, Exchange } from '../exchange.ts';
import { factsOf, plain } from '../rules/web3/facts.ts';
import { type Blockchain, type Token, tokens } from '../rules/web3/tokens.ts';
import { blockchainRecord, chainOf, chains, inWeb3, tokenOf, tokenRecord } from './web3Records.ts';
import { withBalance } from './web3Wallet.ts';

const MINUTE = 60_000;
const DAY = 1440 * MINUTE;
/**
 * Months and years are fixed spans of 30 and 365 days back from now, not calendar periods.
 */
const frames: Record<string, number> = { '1H': 60 * MINUTE, '1D': DAY, '1W': 7 * DAY, '1M': 30 * DAY, '1Y': 365 * DAY };
const POINTS = 240;
const MOST_WATCHED = 50;

/**
 * Undefined passes through unformatted, so a token without a known change isn't told as one that
 * changed by 0.
 */
const text = (value: number | undefined) => (value === undefined ? undefined : plain(value, 4));

/** The market of tokens: what is traded on each network, found and followed. */
export function web3Screener(server: FastifyInstance, exchange: Exchange) {
  const { web3, clock } = exchange;

  const record = (request: FastifyRequest, token: Token) => {
    const { market_cap, daily_volume } = factsOf(exchange, token);
    const change = web3.changeSince(token, clock.now() - DAY);
    return {
      ...tokenRecord(exchange, request, token),
      market_cap,
      daily_volume,
      changes_price_percentage: text(change),
    };
  };
  // Without a chain the list spans all networks. `filter` makes a new array, so the caller may
  // sort it in place without reordering the shared `tokens`.
  const inDemand = (chain?: Blockchain) =>
    tokens.filter((token) => !token.isUnlisted && (!chain || token.chain === chain));
  /** Whatever nobody counts comes last. */
  const byFact = (fact: 'market_cap' | 'daily_volume') => {
    // Figures are read once per token before the sort, not in each comparison. A missing figure
    // counts as -1, so the descending order gives 500, 0, missing.
    const figures = new Map(tokens.map((token) => [token, Number(factsOf(exchange, token)[fact] ?? -1)]));
    return (one: Token, other: Token) => figures.get(other)! - figures.get(one)!;
  };
  const asked = async (request: FastifyRequest): Promise<Account> => {
    const account = inWeb3(exchange, request);
    // Addresses of contracts are known once there are some.
    await web3.chains.begin();
    return account;
  };

  server.get('/v3/web3wallet/screener/blockchains', async (request) => {
    inWeb3(exchange, request);
    return v3({ blockchains: chains.map((chain) => blockchainRecord(request, chain)) });
  });

  server.get('/v3/web3wallet/screener/trending-list', async (request) => {
    await asked(request);
    const { blockchain_id } = request.query as { blockchain_id?: string };
    const trending = inDemand(chainOf(blockchain_id)).sort(byFact('daily_volume'));
    return v3({ tokens: trending.map((token) => record(request, token)) });
  });

  server.get('/v3/web3wallet/screener/blockchains/:chain/tokens', async (request) => {
    await asked(request);
    const { chain: id } = request.params as { chain: string };
    const { query = '', sort_by } = request.query as { query?: string; sort_by?: string };
    // The word for all networks is handled before `chainOf` sees it; an undefined chain then
    // switches the network filter off.
    const chain = id === 'all_network' ? undefined : chainOf(id);
    const word = query.trim().toLowerCase();
    // An empty query matches here, as each string includes the empty one, so a search without
    // words gives all listed tokens.
    const isNamed = ({ name, symbol, isUnlisted }: Token) =>
      !isUnlisted && [name, symbol].some((part) => part.toLowerCase().includes(word));
    // A whole contract address, in upper or lower case, also finds an unlisted token, because that
    // test doesn't look at `isUnlisted`. Any `sort_by` other than `market_cap` sorts by daily
    // volume.
    const found = tokens
      .filter((token) => !chain || token.chain === chain)
      .filter((token) => isNamed(token) || web3.chains.contractOf(token)?.toLowerCase() === word)
      .sort(byFact(sort_by === 'market_cap' ? 'market_cap' : 'daily_volume'));
    return v3({ tokens: found.map((token) => record(request, token)) });
  });

  server.get('/v3/web3wallet/screener/watchlist', async (request) => {
    const account = await asked(request);
    const list = (chosen: Token[]) => chosen.map((token) => record(request, token));
    const { watched, suggested } = web3.watchlistOf(account);
    return v3({ tokens: list(watched), default_watchlist_options: list(suggested) });
  });
  server.put('/v3/web3wallet/screener/watchlist', async (request) => {
    const account = inWeb3(exchange, request);
    const ids = payload(request).token_ids as unknown[];
    // Exactly 50 ids still pass, and duplicates count towards the limit. `watch` receives the
    // complete list, with all ids resolved before it is called.
    if (ids.length > MOST_WATCHED) {
      throw new Refusal(400, 'err_watchlist_full', {
        en: `Your watchlist holds at most ${MOST_WATCHED} tokens.`,
        id: `Watchlist kamu maksimal berisi ${MOST_WATCHED} token.`,
      });
    }
    web3.watch(
      account,
      ids.map((id) => tokenOf(id)),
    );
    return v3({});
  });

  server.get('/v3/web3wallet/screener/blockchains/:chain/tokens/chart', async (request) => {
    await asked(request);
    const { timeframe = '', token_id } = request.query as { timeframe?: string; token_id?: string };
    const token = tokenOf(token_id);
    const span = frames[timeframe] ?? DAY;
    const now = clock.now();
    // Dividing by `POINTS - 1` puts both ends on the chart: point 0 is `now - span` and point 239
    // is `now`. For a day the step is 86,400,000 / 239, or about 361,506 ms.
    const moments = Array.from({ length: POINTS }, (_, point) => now - span + (span * point) / (POINTS - 1));
    const prices = moments.map((time) => ({ time, price: web3.price(token, time) }));
    // A chart that began in the middle would tell of a rise out of nothing.
    const isWhole = prices.every(({ price }) => price !== undefined);
    return v3({
      token_id: token.id,
      prices: isWhole
        ? prices.map(({ time, price }) => ({ date: Math.floor(time / 1000), price: plain(price!, 10) }))
        : [],
      changes_price_percentage: isWhole ? text(web3.changeSince(token, now - span)) : undefined,
    });
  });

  server.get('/v3/web3wallet/screener/blockchains/:chain/tokens/overview', async (request) => {
    const account = await asked(request);
    const { token_id } = request.query as { token_id?: string };
    const token = tokenOf(token_id, chainOf((request.params as { chain: string }).chain));
    return v3({ token: await withBalance(exchange, request, account, token), overview: factsOf(exchange, token) });
  });

  server.get('/v3/web3wallet/token-prices', async (request) => {
    inWeb3(exchange, request);
    const { token_ids = '' } = request.query as { token_ids?: string };
    // Answers keep the order of the ids asked for. A token without a price keeps its entry, with
    // `price` undefined.
    const token_prices = token_ids.split(',').map((id) => {
      const price = web3.price(tokenOf(id));
      return { token_id: Number(id), price: price === undefined ? undefined : plain(price, 10) };
    });
    return v3({ token_prices });
  });
}

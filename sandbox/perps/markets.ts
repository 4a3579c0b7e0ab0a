/*
 * Answers public questions about futures markets, without asking who the customer is. Each route
 * reads its wishes from the query, gets the figures from `proMarkets` or `futures`, and wraps them
 * with the exchange's time through `answer`. Routes about a single market go through `contractOf`,
 * which refuses symbols it can't find.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { Refusal } from '../answers.ts';
import type { Exchange } from '../exchange.ts';

/**
 * Query values arrive as text, so the routes turn depth, times and limit into numbers themselves.
 */
type Asked = { symbol?: string; depth?: string; reverse?: string; from?: string; to?: string; limit?: string };

/** What everybody may know of the futures markets. */
export function futuresMarkets(server: FastifyInstance, exchange: Exchange) {
  const { clock, futures, proMarkets: markets } = exchange;
  const answer = (data: object) => ({ data, timestamp: clock.now() });
  const asked = (request: FastifyRequest) => request.query as Asked;
  const contractOf = (request: FastifyRequest) => {
    const contract = markets.contract(asked(request).symbol ?? '');
    if (contract) return contract;
    throw new Refusal(400, 'err_unknown_market', { en: "We don't have this market.", id: 'Market ini tidak ada.' });
  };

  server.get('/perps/v1/public/get-tickers', async () =>
    answer({ tickers: markets.contracts().map((contract) => markets.perpsTicker(contract)) }),
  );
  server.get('/perps/v1/public/get-instruments', async () =>
    answer({ instruments: markets.contracts().map((contract) => markets.instrument(contract)) }),
  );
  server.get('/perps/v1/public/get-book', async (request) =>
    answer(futures.market.book(contractOf(request), Number(asked(request).depth ?? 50))),
  );
  /** Oldest first, unless the other way round is asked for. */
  server.get('/perps/v1/public/get-trades', async (request) => {
    // Cut before turning, so both orders hold the same trades, at most 100. `slice` also makes a
    // copy, which `reverse` may change without touching the tape's own list.
    const trades = futures.market.tape(contractOf(request), 60_000).slice(0, 100);
    return answer({ trades: asked(request).reverse === 'true' ? trades : trades.reverse() });
  });

  /** Newest first. */
  server.get('/perps/v1/public/get-funding-rates', async (request) => {
    // Without wishes this covers everything up to now, at most 100 entries. A later `to` is cut
    // back to now, so no rates of the future are asked for.
    const { from = 0, to = clock.now(), limit = 100 } = asked(request);
    const fundings = markets.fundingRates(contractOf(request), Number(from), Math.min(Number(to), clock.now()));
    return answer({ fundings: fundings.slice(0, Number(limit)) });
  });
  server.get('/perps/v1/public/get-insurances', async () => answer({ insurances: futures.holdings.insurances() }));
}

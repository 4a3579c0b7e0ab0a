/*
 * Turns the exchange's coins into the records that market lists show, and groups them by theme.
 * Each route picks coins first, through filters or members, and then has marketOf work out price,
 * changes and volume for that request. Nothing is cached here, so prices and membership of the
 * theme of new coins follow the exchange's clock. Sorting, averages and counts of gainers work on
 * the finished records, not on the coins.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { languageOf, Refusal, v3 } from '../answers.ts';
import type { Exchange } from '../exchange.ts';
import { type Category, type Coin, categories, earnRates } from '../rules/coins.ts';
import { pictureOf } from './catalogue.ts';

const DAY = 86_400_000;
const ids = Object.keys(categories) as Category[];

/**
 * Derived from marketOf, so a field added there is known to the sort orders and averages without a
 * second declaration.
 */
type Market = ReturnType<typeof marketOf>;

/** A coin as lists of markets tell of it. */
function marketOf(exchange: Exchange, request: FastifyRequest, coin: Coin) {
  const { market, clock } = exchange;
  const { code } = coin;
  const now = clock.now();
  const is_upcoming = exchange.isUpcoming(coin);
  // A coin that is not listed yet is never asked for its price. Its latest_price is undefined and
  // so absent from the JSON, and the changes, market cap and volume below come out as 0.
  const latest_price = is_upcoming ? undefined : market.price(code);
  // Settings for a coin win over the defaults: visible, and tradable unless upcoming. A setting
  // that is left out falls back on its own.
  const { isMarketVisible = true, isTradingEnabled = !is_upcoming } = exchange.tokenSettings[code] ?? {};
  return {
    currency_group: code,
    currency_symbol: coin.symbol,
    name: coin.name,
    logo: pictureOf(request, `coins/${code}`),
    color: coin.color,
    latest_price,
    day: is_upcoming ? 0 : market.changeSince(code, now - DAY),
    week: is_upcoming ? 0 : market.changeSince(code, now - 7 * DAY),
    month: is_upcoming ? 0 : market.changeSince(code, now - 30 * DAY),
    year: is_upcoming ? 0 : market.changeSince(code, now - 365 * DAY),
    is_market_visible: isMarketVisible,
    is_trading_enabled: isTradingEnabled,
    is_upcoming,
    listing_date: coin.listedAt,
    earn: { interest_percentage: earnRates[code] },
    market_cap: coin.supply * (latest_price ?? 0),
    trading_volume_24h: latest_price ? coin.supply * latest_price * market.turnover(code) : 0,
  };
}

/**
 * Each entry gives the number to sort by in ascending order, so the largest come first by a minus
 * sign: caps of 5 and 9 become -5 and -9, and 9 leads. The mover order ignores direction, so a
 * fall of 8 ranks above a rise of 6. Coins without a price count as 0.
 */
const orders: Record<string, ((market: Market) => number) | undefined> = {
  'market-cap-biggest': ({ market_cap }) => -market_cap,
  'market-cap-smallest': ({ market_cap }) => market_cap,
  'percentage-24h-change-biggest-gainer': ({ day }) => -day,
  'percentage-24h-change-biggest-loser': ({ day }) => day,
  'percentage-24h-change-biggest-mover': ({ day }) => -Math.abs(day),
  'price-highest': ({ latest_price = 0 }) => -latest_price,
  'price-lowest': ({ latest_price = 0 }) => latest_price,
  'trading-volume-highest': ({ trading_volume_24h }) => -trading_volume_24h,
  'trading-volume-lowest': ({ trading_volume_24h }) => trading_volume_24h,
};

/** Markets, ranked and searched, and the themes that they belong to. */
export function markets(server: FastifyInstance, exchange: Exchange) {
  const isNew = (coin: Coin) =>
    !exchange.isUpcoming(coin) && Date.parse(coin.listedAt) > exchange.clock.now() - 7 * DAY;
  // The theme called new is worked out from the listing date, while the others compare the coin's
  // category. A coin can therefore belong to two themes at once.
  const members = (id: string) =>
    exchange.coins.filter((coin) => coin.code !== 'IDR' && (id === 'new' ? isNew(coin) : coin.category === id));
  const used = () => ids.filter((id) => members(id).length > 0);
  // Dropping empty pieces matters because splitting an empty string gives one empty piece, which
  // would otherwise count as a filter that nothing matches.
  const listOf = (value = '') => value.split(',').filter(Boolean);

  server.get('/v3/transaction/market/list', async (request) => {
    const asked = request.query as Record<string, string | undefined>;
    const codes = listOf(asked.crypto_assets);
    const themes = listOf(asked.category_ids);
    const name = asked.name?.trim().toLowerCase() ?? '';
    // The filters add up: a coin has to pass each one. Empty codes, themes or name let everything
    // through, and several themes mean membership of at least one. The name is sought in code and
    // name together, so either will do.
    const found = exchange.coins
      .filter((coin) => !coin.isGone && (asked.is_allow_upcoming === 'true' || !exchange.isUpcoming(coin)))
      .filter(({ code }) => codes.length === 0 || codes.includes(code))
      .filter((coin) => themes.length === 0 || themes.some((id) => members(id).includes(coin)))
      .filter((coin) => `${coin.code} ${coin.name}`.toLowerCase().includes(name))
      .map((coin) => marketOf(exchange, request, coin));
    const order = orders[asked.sort ?? ''];
    // An unknown or absent sort leaves the exchange's own order. Equal numbers keep that order
    // too, since the sort is stable.
    if (order) found.sort((one, other) => order(one) - order(other));
    // A limit that is absent, 0 or not a number becomes undefined, and slice then returns the
    // whole list.
    return v3({
      markets: found.slice(0, Number(asked.limit) || undefined),
      refresh_rate_seconds: exchange.switches.refreshSeconds,
    });
  });

  // A plain mean as text with two decimals: changes of 2, -1 and 0 give 0.33. Dividing by at least
  // 1 makes an empty theme 0.00 instead of NaN.
  const average = (markets: Market[]) =>
    (markets.reduce((sum, { day }) => sum + day, 0) / (markets.length || 1)).toFixed(2);

  server.get('/v3/transaction/market/crypto-categories', async (request) =>
    v3({
      crypto_categories: used().map((id) => {
        const own = members(id).map((coin) => marketOf(exchange, request, coin));
        return {
          id,
          name: categories[id].name[languageOf(request)],
          average_24h_price_change: average(own),
          preview_crypto_assets: own.slice(0, 3).map(({ color, logo }) => ({ color, logo })),
        };
      }),
    }),
  );

  server.get('/v3/transaction/market/crypto-categories/:id', async (request) => {
    const { id } = request.params as { id: Category };
    if (!categories[id]) {
      throw new Refusal(404, 'err_not_found', { en: 'There is no such category.', id: 'Kategori ini tidak ada.' });
    }
    const own = members(id).map((coin) => marketOf(exchange, request, coin));
    // A coin whose change is exactly 0 counts as neither gainer nor loser, so the two totals can
    // be less than the list. Each asset leaves out currency_group and day and carries their values
    // under the names that this answer uses.
    return v3({
      name: categories[id].name[languageOf(request)],
      description: categories[id].about[languageOf(request)],
      average_price_changes_24h_percentage: average(own),
      total_gainers: own.filter(({ day }) => day > 0).length,
      total_lossers: own.filter(({ day }) => day < 0).length,
      crypto_assets: own.map(({ currency_group, day, ...market }) => ({
        ...market,
        symbol: currency_group,
        crypto_asset: currency_group,
        price_24h_percentage: day,
      })),
    });
  });

  server.get('/v3/transaction/market/available-filters', async (request) =>
    v3({ categories: used().map((id) => ({ id, name: categories[id].name[languageOf(request)] })) }),
  );
  server.get('/v3/transaction/market/summaries', async (request) => {
    const { category_ids } = request.query as { category_ids?: string };
    // The set counts a coin once even if several of the asked themes contain it. Without themes
    // the count is 0.
    return v3({ market_count: new Set(listOf(category_ids).flatMap(members)).size });
  });
  server.get('/v3/transaction/market/check-new-crypto-assets', async () =>
    v3({ is_contain_new_crypto_asset: exchange.coins.some(isNew), crypto_category_id: 'new' }),
  );
}

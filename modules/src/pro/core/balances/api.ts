/*
 * Describes the Pro requests for spot balances, futures margins, the rules of pairs and the looks
 * of assets. Each request carries in `answer` the form of what it expects, and the exported types
 * are derived from those forms, so that a change to a form changes its type as well. The two
 * private ones are built by the config builders, the others by `publicRequest`. `readSymbol` then
 * turns a pair's rules into the shape that the Pro store uses.
 */
import { amount, type Formed, mapOf, maybe, number, text } from 'packages/network/form';
import { bn } from 'packages/utils/bn';
import { fetchConfigBuilder, fetchConfigBuilderPerps, publicRequest } from '../fetchConfigBuilder';
import { marginRow } from '../logic/aggregatePerpsWalletBalances';
import type { ProSymbolReference } from '../stores/useProStore';

/** What the customer has of an asset in the Pro spot wallet. */
const asset = {
  balance: amount,
  available: amount,
  /** Held back by open orders. */
  order: amount,
  /** Worth in rupiah. */
  notional: { available: amount, total: amount },
};
export type ProAsset = Formed<typeof asset>;

export const assets = mapOf(asset);

/** The rules by which a pair trades. */
const symbol = {
  /** "BTC-IDR" */
  symbol: text,
  base_asset: text,
  quote_asset: text,
  min_price: amount,
  max_price: amount,
  min_size: amount,
  max_size: amount,
  min_value: amount,
  max_value: amount,
  price_tick_size: amount,
  quantity_tick_size: amount,
  price_decimals: number,
  /** How many decimals an amount of its asset has. */
  size_decimals: number,
  last_updated_at: number,
};
export type ProSymbol = Formed<typeof symbol>;

/**
 * Prices, sizes and tick sizes become big numbers for exact arithmetic; counts of decimals stay
 * plain numbers. `Date` takes `last_updated_at` as milliseconds.
 */
export const readSymbol = (rules: ProSymbol): ProSymbolReference => ({
  symbol: rules.symbol,
  baseAsset: rules.base_asset,
  quoteAsset: rules.quote_asset,
  minPrice: bn(rules.min_price),
  maxPrice: bn(rules.max_price),
  minSize: bn(rules.min_size),
  maxSize: bn(rules.max_size),
  minValue: bn(rules.min_value),
  maxValue: bn(rules.max_value),
  priceTickSize: bn(rules.price_tick_size),
  quantityTickSize: bn(rules.quantity_tick_size),
  priceDecimals: rules.price_decimals,
  sizeDecimals: rules.size_decimals,
  lastUpdatedAt: new Date(rules.last_updated_at),
});

/**
 * `useQueryAssets` calls this inside `ensureLogin`, as it needs a log-in to Pro.
 */
export const getAssets = () =>
  fetchConfigBuilder({
    method: 'post',
    url: '/v1/private/get-account-information',
    params: {},
    answer: { assets },
    isTrackErrorEnabled: true,
  });

/**
 * `useQueryGetMargins` sends this only for who is logged in to futures, and otherwise answers with
 * an empty list itself.
 */
export const getMargins = () =>
  fetchConfigBuilderPerps({
    method: 'post',
    url: '/v1/private/get-margins',
    params: {},
    answer: { margins: [marginRow] },
  });

/**
 * Fails without a snackbar: its query repeats until there is an answer, after 2 seconds, then 4,
 * up to a minute, and would show one again and again.
 */
export const getSymbolsReference = () =>
  publicRequest({
    method: 'get',
    url: '/v1/public/get-symbols-reference',
    answer: { symbols: [symbol] },
    showSnackbarOnError: false,
    isTrackErrorEnabled: true,
  });

/** How a token or a network is shown. */
const properties = { name: maybe(text), logo: maybe(text), color: maybe(text) };

/**
 * The looks are repeated in the same way. Name, logo and colour may each be missing, so whoever
 * draws them needs something to fall back on.
 */
export const getAssetProperties = () =>
  publicRequest({
    method: 'get',
    url: '/v1/fe-api/ui-assets',
    answer: { tokens: mapOf(properties), networks: mapOf(properties) },
    showSnackbarOnError: false,
  });

/*
 * Translates the app's own event names and revenues into what Braze, AppsFlyer and Firebase are to
 * receive. The functions send nothing and keep no state: each returns names and properties, and
 * the caller does the sending. Braze gets a null name and AppsFlyer an empty list where an event
 * is not meant for them, while Firebase gets the Other pair. The Braze and AppsFlyer handlers
 * share one table of registrations and one test for trades, so both agree on what counts as a
 * sign-up or a trade.
 */
import type { EventProperties, Revenue } from 'packages/tracking';
import { EventMethod, EventType } from 'packages/tracking/adapters/FirebaseAnalyticsAdapter';
import {
  K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN,
  K_TRACKING_DOVRA_FIRST_TRADING,
  K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_EMAIL,
  K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_GMAIL,
  K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_EMAIL,
  K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_GMAIL,
  K_TRACKING_DOVRA_REGISTER,
  K_TRACKING_DOVRA_REGISTER_USING_APPLE_ID,
  K_TRACKING_DOVRA_REGISTER_USING_EMAIL,
  K_TRACKING_DOVRA_REGISTER_USING_GMAIL,
  K_TRACKING_DOVRA_REVENUE_STAKE,
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY,
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL,
  K_TRACKING_DOVRA_REVENUE_UNSTAKE,
  K_TRACKING_DOVRA_TRADING_EXECUTED,
  K_TRACKING_DOVRA_TRADING_SUCCESS,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_NFT,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_TOKEN,
  K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PERPS,
  K_TRACKING_FIRST_DAY_OPEN_MARKET_DETAIL_PERPS,
  K_TRACKING_FIRST_DAY_OPEN_MARKET_PERPS,
} from 'packages/tracking/startEvents';

type Amount = Revenue['amount'];
type RevenueProperties = Revenue['properties'];

/**
 * Any other name yields undefined at run time, although the type promises a string. The handlers
 * rely on that to tell registrations from the rest.
 */
const registrations: Record<string, string> = {
  [K_TRACKING_DOVRA_REGISTER_USING_GMAIL]: 'Gmail',
  [K_TRACKING_DOVRA_REGISTER_USING_APPLE_ID]: 'Apple',
  [K_TRACKING_DOVRA_REGISTER_USING_EMAIL]: 'Email',
};

const isTrade = (type: string) =>
  type === K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY || type === K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL;

/** The page views that campaigns react to; the service is paid by the event, so it hears of no others. */
const pageViewsForBraze = new Set<string>([
  K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_NFT,
  K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_TOKEN,
  K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PERPS,
  K_TRACKING_FIRST_DAY_OPEN_MARKET_PERPS,
  K_TRACKING_FIRST_DAY_OPEN_MARKET_DETAIL_PERPS,
]);

/**
 * A registration by Gmail comes out as the common register event with { type: 'Gmail' }; the
 * properties passed in are dropped then.
 */
export function brazeLogEventHandler(name: string, properties?: EventProperties) {
  const type = registrations[name];
  const eventName = type ? K_TRACKING_DOVRA_REGISTER : name;
  const eventProperties = type ? { type } : properties;
  // The properties come back even for an unwanted page view, so a caller has to look at eventName
  // for null before it sends.
  const isWanted = !eventName.includes('Page View') || pageViewsForBraze.has(eventName);
  return { eventName: isWanted ? eventName : null, eventProperties };
}

export function brazeLogRevenueHandler(amount: Amount, productId: string, { type, amountIDR }: RevenueProperties) {
  // For a trade the event name no longer tells buy from sell, so type has to stay among the
  // properties.
  const common = { amount: Number(amount), currency: productId, type };
  return isTrade(type)
    ? { eventName: K_TRACKING_DOVRA_TRADING_EXECUTED, eventProperties: common }
    : { eventName: type, eventProperties: { ...common, amountIDR } };
}

/** Campaigns are measured by the sign-ups and the first trades that they bring. */
export function appsFlyerLogEventHandler(name: string) {
  const type = registrations[name];
  if (type) return { eventNames: [K_TRACKING_DOVRA_REGISTER], eventProperties: { type } };
  // An empty list means that there is nothing to send.
  return { eventNames: name === K_TRACKING_DOVRA_FIRST_TRADING ? [name] : [], eventProperties: {} };
}

/**
 * A buy gives two events, its own type and the common success event; a stake gives one. Because of
 * ??, an amountAppsFlyer of 0 is kept, and only null or undefined falls back to amount.
 */
export function appsFlyerRevenueHandler(amount: Amount, { type, amountAppsFlyer }: RevenueProperties) {
  const isStaking = type === K_TRACKING_DOVRA_REVENUE_STAKE || type === K_TRACKING_DOVRA_REVENUE_UNSTAKE;
  return {
    eventNames: isTrade(type) ? [type, K_TRACKING_DOVRA_TRADING_SUCCESS] : isStaking ? [type] : [],
    eventProperties: { af_currency: 'IDR', af_revenue: String(amountAppsFlyer ?? amount) },
  };
}

export function firebaseEventHandler(name: string) {
  switch (name) {
    case K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_EMAIL:
      return { method: EventMethod.Email, type: EventType.Signup };
    case K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_GMAIL:
      return { method: EventMethod.Gmail, type: EventType.Signup };
    case K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_EMAIL:
      return { method: EventMethod.Email, type: EventType.Login };
    case K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_GMAIL:
      return { method: EventMethod.Gmail, type: EventType.Login };
    default:
      return { method: EventMethod.Other, type: EventType.Other };
  }
}

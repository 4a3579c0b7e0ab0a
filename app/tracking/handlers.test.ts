/*
 * Checks how the handlers turn the app's own events into what customer messaging and attribution
 * receive. Both handlers for money get the same amount and properties, so the cases show side by
 * side where the two back ends differ in name, currency and type of value.
 */
import {
  K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN,
  K_TRACKING_DOVRA_PAGE_VIEW_HOME_SCREEN,
  K_TRACKING_DOVRA_PAGE_WALLET_CLICK_WALLET_CARD,
  K_TRACKING_DOVRA_REGISTER,
  K_TRACKING_DOVRA_REGISTER_USING_GMAIL,
  K_TRACKING_DOVRA_REVENUE_STAKE,
  K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT,
  K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY,
  K_TRACKING_DOVRA_TRADING_EXECUTED,
  K_TRACKING_DOVRA_TRADING_SUCCESS,
} from 'packages/tracking/events';
import { appsFlyerRevenueHandler, brazeLogEventHandler, brazeLogRevenueHandler } from './handlers';

const details = { asset: 'BTC' };

// Columns: description, event reported, name expected, properties expected. A null name marks an
// event to leave out, though its properties still come back. The sign-up drops `details` and keeps
// only the way it was made.
test.each([
  [
    'an action as it is',
    K_TRACKING_DOVRA_PAGE_WALLET_CLICK_WALLET_CARD,
    K_TRACKING_DOVRA_PAGE_WALLET_CLICK_WALLET_CARD,
    details,
  ],
  ['no page view', K_TRACKING_DOVRA_PAGE_VIEW_HOME_SCREEN, null, details],
  [
    'the page view that campaigns wait for',
    K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN,
    K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN,
    details,
  ],
  ['every sign-up as one event', K_TRACKING_DOVRA_REGISTER_USING_GMAIL, K_TRACKING_DOVRA_REGISTER, { type: 'Gmail' }],
])('customer messaging hears of %s', (_what, name, eventName, eventProperties) => {
  expect(brazeLogEventHandler(name, details)).toEqual({ eventName, eventProperties });
});

test('a trade, a deposit and a stake count as money where each back end wants them', () => {
  const trade = { type: K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY, amountIDR: '1500000', amountAppsFlyer: '1500000' };
  expect(brazeLogRevenueHandler('0.001', 'BTC', trade)).toEqual({
    eventName: K_TRACKING_DOVRA_TRADING_EXECUTED,
    eventProperties: { amount: 0.001, currency: 'BTC', type: trade.type },
  });
  // Attribution gets `amountAppsFlyer`, 1500000 in IDR, not the 0.001 BTC, and hears of one trade
  // under two names.
  expect(appsFlyerRevenueHandler('0.001', trade)).toEqual({
    eventNames: [trade.type, K_TRACKING_DOVRA_TRADING_SUCCESS],
    eventProperties: { af_currency: 'IDR', af_revenue: '1500000' },
  });

  const deposit = { type: K_TRACKING_DOVRA_REVENUE_TYPE_DEPOSIT, amountIDR: 50000 };
  // Unlike a trade, a deposit keeps its own type as its name, and its `amountIDR` is passed on.
  expect(brazeLogRevenueHandler(50000, 'IDR', deposit)).toEqual({
    eventName: deposit.type,
    eventProperties: { amount: 50000, amountIDR: 50000, currency: 'IDR', type: deposit.type },
  });
  // An empty list means that attribution gets no event for a deposit.
  expect(appsFlyerRevenueHandler(50000, deposit).eventNames).toEqual([]);
  // Without `amountAppsFlyer` the plain amount is used, and the number 7 becomes the string '7'.
  expect(appsFlyerRevenueHandler(7, { type: K_TRACKING_DOVRA_REVENUE_STAKE })).toEqual({
    eventNames: [K_TRACKING_DOVRA_REVENUE_STAKE],
    eventProperties: { af_currency: 'IDR', af_revenue: '7' },
  });
});

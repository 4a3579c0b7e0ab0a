/*
 * Gathers the texts that name events and customer properties, as constants with no logic but three
 * calls of customerKey. The index of the tracking package exports all of them again, so a constant
 * added here can be imported from there too. An event's text is its identity: useViewEvent and
 * useFirstViewOfDay hand it to logEvent exactly as they get it. A constant can therefore be
 * renamed together with its importers, while a changed text is reported as a different event.
 */
import { customerKey } from 'packages/storage/customerKey';

// Those of `events.ts` that the start of the app and its first screen name: they don't wait for all others.
export const EMAIL_VERIFIED_PROPERTY_KEY = customerKey('email_verified');
/**
 * customerKey runs while this module is first loaded, and the result stays the same until the app
 * ends. Whatever it depends on has to be ready by then; a later change reaches none of the three
 * keys built this way.
 */
export const KYC_STATUS_PROPERTY_KEY = customerKey('kyc_status');
/**
 * Used as written, like "mfa_enabled" and "fullname", without customerKey. Moving a key from one
 * group to the other may change the name that its values go by.
 */
export const GAUTH_ENABLED_PROPERTY_KEY = 'google_auth_enabled';
export const MFA_ENABLED_PROPERTY_KEY = 'mfa_enabled';
export const USERNAME_PROPERTY_KEY = customerKey('dovra_username');
export const K_TRACKING_DOVRA_NETWORK_CONNECTIVITY_CHECK = 'Network Connectivity: Check';
/**
 * Also the beginning of the three texts that follow, so compare whole texts: a test for "starts
 * with Register" would take "Register: Using Email" for this event as well.
 */
export const K_TRACKING_DOVRA_REGISTER = 'Register';
export const K_TRACKING_DOVRA_REGISTER_USING_APPLE_ID = 'Register: Using Apple ID';
export const K_TRACKING_DOVRA_REGISTER_USING_EMAIL = 'Register: Using Email';
export const K_TRACKING_DOVRA_REGISTER_USING_GMAIL = 'Register: Using Gmail';
/**
 * "Page - Sign Up: Click ..." tells of a press on a page, "Page View: ..." of the page coming into
 * view. The two beginnings keep them apart.
 */
export const K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_EMAIL =
  'Page - Sign Up: Click Create Account by Email';
export const K_TRACKING_DOVRA_PAGE_SIGN_UP_CLICK_CREATE_ACCOUNT_BY_GMAIL =
  'Page - Sign Up: Click Create Account by Gmail';
export const K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_EMAIL = 'Page - Log In: Click Log In by Email';
export const K_TRACKING_DOVRA_PAGE_LOG_IN_CLICK_LOG_IN_BY_GMAIL = 'Page - Log In: Click Log In by Gmail';
export const K_TRACKING_GET_DEVICE_ID_FAILED = 'Device ID: Failed to Get';
export const K_TRACKING_DOVRA_SHOW_SESSION_EXPIRED_POPUP = 'Session Expired Popup: Show';
export const K_TRACKING_DOVRA_FIRST_TRADING = 'First Trading';
export const K_TRACKING_DOVRA_FIRST_DAY_PAGE_VIEW_MARKET_DETAIL_SCREEN =
  'First Day Page View: Market Detail - View Market Detail Screen';
export const K_TRACKING_DOVRA_SWITCH_APP_MODE = 'App Mode: Switch';
/**
 * Page views follow no single pattern: this one has a section, a dash and an action, while "Page
 * View: Earn Main Screen" has neither dash nor action. Don't work out a screen's name by splitting
 * the text.
 */
export const K_TRACKING_DOVRA_PAGE_VIEW_HOME_SCREEN = 'Page View: Home - View Home Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_MARKET_SCREEN = 'Page View: Market - View Market Screen';
export const K_TRACKING_DOVRA_TRADING_EXECUTED = 'Trading Executed';
export const K_TRACKING_DOVRA_TRADING_SUCCESS = 'Trading Success';
export const K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_BUY = 'Trade Buy';
export const K_TRACKING_DOVRA_REVENUE_TYPE_TRADE_SELL = 'Trade Sell';
export const K_TRACKING_DOVRA_REVENUE_STAKE = 'Stake';
export const K_TRACKING_DOVRA_REVENUE_UNSTAKE = 'Unstake';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_MAIN_SCREEN = 'Page View: Earn Main Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_DETAIL_SCREEN = 'Page View: Earn Wallet Detail Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_TOPUP_SCREEN = 'Page View: Earn Wallet Topup Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_WITHDRAW_SCREEN = 'Page View: Earn Wallet Withdraw Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_WALLET_WITHDRW_SUCCESS_SCREEN =
  'Page View: Earn Wallet Withdraw Success Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_TRANSACTION_DETAIL_SCREEN = 'Page View: Earn Transaction Detail Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_IN_OUT_SCREEN = 'Page View: Earn In Out Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EARN_INTEREST_TABLE_SCREEN = 'Page View: Earn Interest Table Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_DETAIL_SCREEN = 'Page View: Locked Earn Detail Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_SCREEN = 'Page View: Locked Earn Topup Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_LOCKED_EARN_TOPUP_CONFIRMATION_SCREEN =
  'Page View: Locked Earn Topup Confirmation Screen';
export const K_TRACKING_DOVRA_PAGE_VIEW_EXPLORE_SCREEN = 'Page View: Explore - View Explore Screen';
/**
 * In these three the constant says PERPS and the text says "Dovra Pro Futures", so a search for
 * one word doesn't find the other.
 */
export const K_TRACKING_FIRST_DAY_OPEN_HOMEPAGE_PERPS = 'First Day Open: Dovra Pro Futures Homepage tab';
export const K_TRACKING_FIRST_DAY_OPEN_MARKET_PERPS = 'First Day Open: Dovra Pro Futures Market Page';
export const K_TRACKING_FIRST_DAY_OPEN_MARKET_DETAIL_PERPS = 'First Day Open: Dovra Pro Futures Market Detail Page';
export const K_TRACKING_DOVRA_PAGE_VIEW_WEB3_HISTORY_SCREEN = 'Page View: Web3 History - View History Screen';
export const K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_NFT = 'Page View: Web3 Receive - View Receive NFT Screen';
export const K_TRACKING_DOVRA_WEB3_PAGE_VIEW_RECEIVE_TOKEN = 'Page View: Web3 Receive - View Receive Token Screen';
export const FULLNAME_PEROPERTY_KEY = 'fullname';
export const K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_EXPLORE = 'Page - Splash Screen: Click Explore';
export const K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_LOGIN = 'Page - Splash Screen: Click Login';
export const K_TRACKING_DOVRA_PAGE_SPLASH_SCREEN_CLICK_SIGNUP = 'Page - Splash Screen: Click Sign Up';
export const K_TRACKING_DOVRA_PAGE_VIEW_PERPS_KYC_INTRO = 'Page View: Perps KYC - Introduction Page';

import { ownStorePage } from 'packages/platform/application/ownStorePage';
import { customerKey } from 'packages/storage/customerKey';

export const FeaturesSwitcherMode = { PRO: 'PRO', RETAIL: 'RETAIL', W3W: 'W3W' } as const;
export type FeaturesSwitcherMode = (typeof FeaturesSwitcherMode)[keyof typeof FeaturesSwitcherMode];

/** The customer's own wallets, as ends of a transfer between them. */
export const K_RETAIL_MODE = 'RETAIL';
export const K_PRO_MODE = 'PRO';
export const K_PERPS_MODE = 'PERPS';

/** Product names as texts show them. */
export const ProductType = { PRO: 'Dovra Pro', RETAIL: 'Dovra', WEB3: 'Web3' } as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

/** The exchange's own token. */
export const CURRENCY_DVQ = 'DVQ';
export const K_DEFAULT_WATCHLIST = ['BTC', 'ETH', 'USDT', CURRENCY_DVQ];
/** The most decimals of a wallet amount. */
export const K_MAX_DP_WALLET = 8;
export const K_LANGUAGES_OPTIONS = ['en', 'id'];
/** A username of this version was given by the system, so the customer may still choose one. */
export const K_DEFAULT_USERNAME_VERSION = 1;
export const K_NETWORK_RECONNECTED_EVENT = 'K_NETWORK_RECONNECTED_EVENT';

export const EMAIL_REGEX = /^[A-Za-z0-9._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,}$/;
/** Finds a number anywhere in a text: the length and the country's own rules are checked beside it. */
export const PHONE_REGEX = /\+?([ -]?\d+)+|\(\d+\)([ -]\d+)/;

export const HAS_SEEN_ONBOARDING_KEY = 'onboarding_seen_v2';
export const K_STORAGE_RETAIL_APP_STORE = 'storage-retail-app';
export const K_STORAGE_WEB3_WALLET_STORE = customerKey('storage-web3-wallet');
export const K_STORAGE_ON_WEB3_WALLET_MODE = 'ON_WEB3_WALLET_MODE';
export const K_STORAGE_NETWORK_CONNECTIVITY_CHECK = customerKey('NETWORK_CONNECTIVITY_CHECK');
export const K_STORAGE_NOTIF_BANNER_HOME_STATUS = 'notif_banner_home_status';
export const K_STORAGE_HAS_SEEN_MARKET_SCREEN = 'has_seen_market_screen';
export const K_STORAGE_HAS_SEEN_BOTTOM_SHEET_BCA = 'has_seen_bottom_sheet_bca';
export const K_STORAGE_HAS_BEEN_TRIGGERED_TRANSFER_PRO_BOTTOM_SHEET =
  'K_STORAGE_HAS_BEEN_TRIGGERED_TRANSFER_PRO_BOTTOM_SHEET';
/** The dash is no slip: phones hold the setting under this name. */
export const K_STORAGE_IS_CANCELED_LIMIT_ORDER_HIDDEN = 'is_canceled_limit-order_hidden';
export const K_STORAGE_EARN_ACCORDION_STATE = 'earn_accordion_state';
export const K_STORAGE_WEB3_BACKUP_CHECK_HOME_LAST_DATE = 'WEB3_BACKUP_CHECK_HOME_LAST_DATE';
/** In the encrypted store, followed by "-", the user's id, "-" and the wallet's id. */
export const K_STORAGE_WEB3_DEVICE_PASSPHRASE = 'WEB3_DEVICE_PASSPHRASE';
export const K_STORAGE_WEB3_SWAP_LAST_BLOCKCHAIN_ID = 'WEB3_SWAP_LAST_BLOCKCHAIN_ID';
export const K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE = customerKey('WEB3_SWAP_LAST_SLIPPAGE');
export const K_STORAGE_WEB3_SWAP_LAST_SLIPPAGE_SOLANA = customerKey('WEB3_SWAP_LAST_SLIPPAGE_SOLANA');

/** One address for each language of the app. */
export type LinkByLanguage = { en: string; id: string };
const byLanguage = (en = '', id = en): LinkByLanguage => ({ en, id });

/** The exchange's own web site, without a slash at the end. */
export const K_LINK_WEB = process.env.EXPO_PUBLIC_WEB_BASE_URL ?? '';
export const K_LINK_PRO_WEB = byLanguage(`${K_LINK_WEB}/en/pro`, `${K_LINK_WEB}/pro`);
export const K_LINK_TNC_BY_LANG = byLanguage(process.env.EXPO_PUBLIC_LINK_TNC_EN, process.env.EXPO_PUBLIC_LINK_TNC_ID);
export const K_LINK_PRIVACY_POLICY_BY_LANG = byLanguage(
  process.env.EXPO_PUBLIC_LINK_PRIVACY_POLICY_EN,
  process.env.EXPO_PUBLIC_LINK_PRIVACY_POLICY_ID,
);
/** What a customer agrees to when they prove who they are. */
export const K_LINK_EKYC_TNC_BY_LANG = byLanguage(
  `${K_LINK_WEB}/en/pages/terms-and-condition`,
  `${K_LINK_WEB}/pages/syarat-dan-ketentuan`,
);
export const K_LINK_WEB3_SWAP_GUIDE_BY_LANG = byLanguage(
  `${K_LINK_WEB}/en/faq/how-to-swap-tokens-in-dovra-web3-wallet`,
  `${K_LINK_WEB}/faq/bagaimana-cara-swap-token-di-dovra-web3-wallet`,
);
export const K_LINK_WEB3_SWAP_SLIPPAGE_FAQ_BY_LANG = byLanguage(
  `${K_LINK_WEB}/en/faq/what-is-slippage-and-how-to-adjust-slippage-on-dovra-web3`,
  `${K_LINK_WEB}/faq/apa-itu-slippage-menyesuaikan-slippage-dovra-web3`,
);
/** What a wallet is whose key only its owner has, and what to do when its backup is gone. */
export const K_LINK_MPC_WALLET_BY_LANG = byLanguage(
  process.env.EXPO_PUBLIC_LINK_MPC_WALLET_EN,
  process.env.EXPO_PUBLIC_LINK_MPC_WALLET_ID,
);
export const K_LINK_LOST_KEY_BY_LANG = byLanguage(
  process.env.EXPO_PUBLIC_LINK_LOST_KEY_EN,
  process.env.EXPO_PUBLIC_LINK_LOST_KEY_ID,
);
export const K_LINK_WEB3_TNC_BY_LANG = byLanguage(
  process.env.EXPO_PUBLIC_LINK_WEB3_TNC_EN,
  process.env.EXPO_PUBLIC_LINK_WEB3_TNC_ID,
);
/** What a customer accepts before coins go into Earn, are locked there, or are staked. */
export const K_LINK_EARN_TNC = byLanguage(
  process.env.EXPO_PUBLIC_LINK_EARN_TNC_EN,
  process.env.EXPO_PUBLIC_LINK_EARN_TNC_ID,
);
export const K_LINK_LOCKED_EARN_TNC = byLanguage(
  process.env.EXPO_PUBLIC_LINK_LOCKED_EARN_TNC_EN,
  process.env.EXPO_PUBLIC_LINK_LOCKED_EARN_TNC_ID,
);
export const K_LINK_STAKING_TNC = byLanguage(
  process.env.EXPO_PUBLIC_LINK_STAKING_TNC_EN,
  process.env.EXPO_PUBLIC_LINK_STAKING_TNC_ID,
);
export const K_LINK_FAQ_TRADING = byLanguage(
  process.env.EXPO_PUBLIC_LINK_FAQ_TRADING_EN,
  process.env.EXPO_PUBLIC_LINK_FAQ_TRADING_ID,
);
export const LIMIT_ORDER_FAQ_RULES_LINK = byLanguage(
  `${K_LINK_WEB}/en/faq/is-there-a-limit-to-the-amount-of-orders-that-can-be-placed`,
  `${K_LINK_WEB}/faq/adakah-batas-jumlah-order-yang-bisa-dipasang`,
);
export const K_LINK_LEGAL_BASIS = byLanguage(
  process.env.EXPO_PUBLIC_LINK_LEGAL_BASIS_EN,
  process.env.EXPO_PUBLIC_LINK_LEGAL_BASIS_ID,
);
export const K_LINK_ACADEMY = byLanguage(
  process.env.EXPO_PUBLIC_LINK_ACADEMY_EN,
  process.env.EXPO_PUBLIC_LINK_ACADEMY_ID,
);
/** What sending and receiving the rupiah's token costs. */
export const K_IDRT_FEE_LEARN_MORE_URL = process.env.EXPO_PUBLIC_LINK_IDRT_FEE ?? '';
/** What becomes of a balance when its token is replaced by a new one. */
export const K_LINK_TOKEN_MIGRATION = byLanguage(
  process.env.EXPO_PUBLIC_LINK_TOKEN_MIGRATION_EN,
  process.env.EXPO_PUBLIC_LINK_TOKEN_MIGRATION_ID,
);
/** Why verified customers have to verify once more. */
export const K_LINK_KYC_REVERIFICATION = process.env.EXPO_PUBLIC_LINK_KYC_REVERIFICATION ?? '';
/** Who stands behind the app, as legal lines name it. */
export const K_COMPANY_NAME = process.env.EXPO_PUBLIC_COMPANY_NAME ?? '';
/** Where customers meet us: names without their "@", and addresses. */
export const K_COMMUNITY = {
  DISCORD_URL: process.env.EXPO_PUBLIC_COMMUNITY_DISCORD_URL ?? '',
  FACEBOOK: process.env.EXPO_PUBLIC_COMMUNITY_FACEBOOK ?? '',
  FACEBOOK_ID: process.env.EXPO_PUBLIC_COMMUNITY_FACEBOOK_ID ?? '',
  INSTAGRAM: process.env.EXPO_PUBLIC_COMMUNITY_INSTAGRAM ?? '',
  TELEGRAM: process.env.EXPO_PUBLIC_COMMUNITY_TELEGRAM ?? '',
  X: process.env.EXPO_PUBLIC_COMMUNITY_X ?? '',
  YOUTUBE_URL: process.env.EXPO_PUBLIC_COMMUNITY_YOUTUBE_URL ?? '',
};
/** A search engine, which answers below `/search`, and a service that knows the icons of sites. */
export const SEARCH_ENGINE_URL = process.env.EXPO_PUBLIC_SEARCH_ENGINE_URL ?? '';
export const SITE_ICONS_URL = process.env.EXPO_PUBLIC_SITE_ICONS_URL ?? '';

export const K_LINK_DOVRA_CDN = process.env.EXPO_PUBLIC_CDN_BASE_URL ?? '';
/** Hosts whose web addresses open in the app, parted by commas in the setting. */
export const K_LINK_PREFIX_HOSTS = process.env.EXPO_PUBLIC_LINK_PREFIX_HOSTS?.split(',') ?? [];

export const K_URL_APP_STORE_URL = process.env.EXPO_PUBLIC_APP_STORE_URL ?? '';
export const K_URL_GOOGLE_PLAY_URL = process.env.EXPO_PUBLIC_GOOGLE_PLAY_URL ?? '';
/** Where this device gets a new version of the app. */
export const K_URL_STORE_LANDING_URL = ownStorePage({ apple: K_URL_APP_STORE_URL, google: K_URL_GOOGLE_PLAY_URL });

/** Where customers get the app of an e-wallet that they pay with, by its channel. */
export const K_URL_E_WALLET_APPS: Record<string, string | undefined> = {
  gopay: process.env.EXPO_PUBLIC_GOPAY_APP_URL,
  shopeepay: process.env.EXPO_PUBLIC_SHOPEEPAY_APP_URL,
};

export const K_APPSFLYER_ONELINK_TEMPLATE_KEY = process.env.EXPO_PUBLIC_APPSFLYER_ONELINK_TEMPLATE_KEY ?? '';
export const K_APPSFLYER_BRANDED_DOMAIN = process.env.EXPO_PUBLIC_APPSFLYER_BRANDED_DOMAIN ?? '';
/** Empty where the attribution service is not set up: then no address is one of its links. */
const shortLinkBase = (host = '') => host && `https://${host}/${K_APPSFLYER_ONELINK_TEMPLATE_KEY}`;
export const K_APPSFLYER_ONELINK_BRANDED_BASE_URL = shortLinkBase(K_APPSFLYER_BRANDED_DOMAIN);
export const K_APPSFLYER_ONELINK_BASE_URL = shortLinkBase(process.env.EXPO_PUBLIC_APPSFLYER_ONELINK_HOST);

/** What friends are invited with while no link of the customer's own exists. */
export const K_REFERRAL_FALLBACK_LINK = process.env.EXPO_PUBLIC_REFERRAL_FALLBACK_LINK ?? '';

import { chatBotKey } from 'packages/platform/chatBot/key';

/**
 * What a build knows about the exchange's services and the outside ones. Addresses, keys and ids are settings of the
 * build, so a key that nobody has set is absent, and what needs it stays off.
 */
export type EnvironmentConfig = {
  /** As error reports name it. */
  environment: 'development' | 'staging' | 'production';
  IS_PRODUCTION: boolean;

  DOVRA_API_BASE_URL: string;
  DOVRA_CONTENT_BASE_URL: string;
  STRAPI_S3_BUCKET_BASE_URL: string;
  PRO_API_BASE_URL: string;
  PRO_PERPS_API_BASE_URL: string;
  PRO_WEBSOCKET_BASE_URL: string;
  PRO_PERPS_WEBSOCKET_BASE_URL: string;
  PRO_CHART_BASE_URL: string;

  AMPLITUDE_KEY?: string;
  AMPLITUDE_EXPERIMENT_API_KEY?: string;
  APPSFLYER_APP_ID?: string;
  APPSFLYER_DEV_KEY?: string;
  APPLE_LOGIN_ANDROID?: { clientId: string; redirectUri: string };
  GOOGLE_WEB_CLIENT_ID?: string;
  WEB_FIREBASE_CONFIG?: {
    apiKey: string;
    appId: string;
    authDomain: string;
    databaseURL: string;
    messagingSenderId: string;
    projectId: string;
    storageBucket: string;
  };
  /**
   * An address of the exchange that adds the key of the help desk to each ticket and passes it on. Whoever has a build can
   * read everything in it, and with that key also tickets with identity cards.
   */
  FRESHDESK_RELAY_URL?: string;
  YELLOW_AI_BOTID?: string;
  YELLOW_AI_API_KEY?: string;
  /** Where the support chat is, if not where its kit looks for it. Browsers have no kit and need a page here. */
  YELLOW_AI_BASE_URL?: string;
  WALLETCONNECT_PROJECT_ID?: string;
  /** Where wallets and dapps meet, and who vouches for dapps, if not where the kit looks for them. */
  WALLETCONNECT_RELAY_URL?: string;
  WALLETCONNECT_VERIFY_URL?: string;
  WALLETCONNECT_METADATA: { name: string; description: string; url: string; icons: string[] };
  SENTRY_DSN?: string;
};

/** A setting that holds a whole record as JSON. One with a slip in it switches off what it is for, and nothing else. */
function record(text?: string) {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

// A setting is built in only where its name stands in full, so no loop can shorten these lists.

export const debugConfig = (): EnvironmentConfig => ({
  environment: 'development',
  IS_PRODUCTION: false,
  DOVRA_API_BASE_URL: process.env.EXPO_PUBLIC_DOVRA_API_BASE_URL ?? '',
  DOVRA_CONTENT_BASE_URL: process.env.EXPO_PUBLIC_DOVRA_CONTENT_BASE_URL ?? '',
  STRAPI_S3_BUCKET_BASE_URL: process.env.EXPO_PUBLIC_STRAPI_S3_BUCKET_BASE_URL ?? '',
  PRO_API_BASE_URL: process.env.EXPO_PUBLIC_PRO_API_BASE_URL ?? '',
  PRO_PERPS_API_BASE_URL: process.env.EXPO_PUBLIC_PRO_PERPS_API_BASE_URL ?? '',
  PRO_WEBSOCKET_BASE_URL: process.env.EXPO_PUBLIC_PRO_WEBSOCKET_BASE_URL ?? '',
  PRO_PERPS_WEBSOCKET_BASE_URL: process.env.EXPO_PUBLIC_PRO_PERPS_WEBSOCKET_BASE_URL ?? '',
  PRO_CHART_BASE_URL: process.env.EXPO_PUBLIC_PRO_CHART_BASE_URL ?? '',
  AMPLITUDE_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_KEY,
  AMPLITUDE_EXPERIMENT_API_KEY: process.env.EXPO_PUBLIC_AMPLITUDE_EXPERIMENT_API_KEY,
  APPLE_LOGIN_ANDROID: record(process.env.EXPO_PUBLIC_APPLE_LOGIN_ANDROID),
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID,
  WEB_FIREBASE_CONFIG: record(process.env.EXPO_PUBLIC_WEB_FIREBASE_CONFIG),
  FRESHDESK_RELAY_URL: process.env.EXPO_PUBLIC_FRESHDESK_RELAY_URL,
  YELLOW_AI_BOTID: process.env.EXPO_PUBLIC_YELLOW_AI_BOTID,
  YELLOW_AI_API_KEY: chatBotKey.test,
  YELLOW_AI_BASE_URL: process.env.EXPO_PUBLIC_YELLOW_AI_BASE_URL,
  WALLETCONNECT_PROJECT_ID: process.env.EXPO_PUBLIC_WALLETCONNECT_PROJECT_ID,
  WALLETCONNECT_RELAY_URL: process.env.EXPO_PUBLIC_WALLETCONNECT_RELAY_URL,
  WALLETCONNECT_VERIFY_URL: process.env.EXPO_PUBLIC_WALLETCONNECT_VERIFY_URL,
  WALLETCONNECT_METADATA: {
    name: 'Dovra Web3 Wallet',
    description: 'Dovra Web3 Wallet',
    url: process.env.EXPO_PUBLIC_WEB_BASE_URL ?? '',
    icons: [process.env.EXPO_PUBLIC_APP_ICON_URL ?? ''],
  },
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
});

/** The test services, with attribution. */
export const stagingConfig = (): EnvironmentConfig => ({
  ...debugConfig(),
  environment: 'staging',
  APPSFLYER_APP_ID: process.env.EXPO_PUBLIC_APPSFLYER_APP_ID,
  APPSFLYER_DEV_KEY: process.env.EXPO_PUBLIC_APPSFLYER_DEV_KEY,
});

export const productionConfig = (): EnvironmentConfig => ({
  ...stagingConfig(),
  environment: 'production',
  IS_PRODUCTION: true,
  DOVRA_API_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_DOVRA_API_BASE_URL ?? '',
  DOVRA_CONTENT_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_DOVRA_CONTENT_BASE_URL ?? '',
  PRO_API_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_PRO_API_BASE_URL ?? '',
  PRO_PERPS_API_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_PRO_PERPS_API_BASE_URL ?? '',
  PRO_WEBSOCKET_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_PRO_WEBSOCKET_BASE_URL ?? '',
  PRO_PERPS_WEBSOCKET_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_PRO_PERPS_WEBSOCKET_BASE_URL ?? '',
  PRO_CHART_BASE_URL: process.env.EXPO_PUBLIC_PRODUCTION_PRO_CHART_BASE_URL ?? '',
  AMPLITUDE_KEY: process.env.EXPO_PUBLIC_PRODUCTION_AMPLITUDE_KEY,
  AMPLITUDE_EXPERIMENT_API_KEY: process.env.EXPO_PUBLIC_PRODUCTION_AMPLITUDE_EXPERIMENT_API_KEY,
  APPLE_LOGIN_ANDROID: record(process.env.EXPO_PUBLIC_PRODUCTION_APPLE_LOGIN_ANDROID),
  GOOGLE_WEB_CLIENT_ID: process.env.EXPO_PUBLIC_PRODUCTION_GOOGLE_WEB_CLIENT_ID,
  WEB_FIREBASE_CONFIG: record(process.env.EXPO_PUBLIC_PRODUCTION_WEB_FIREBASE_CONFIG),
  YELLOW_AI_BOTID: process.env.EXPO_PUBLIC_PRODUCTION_YELLOW_AI_BOTID,
  YELLOW_AI_API_KEY: chatBotKey.production,
  WALLETCONNECT_PROJECT_ID: process.env.EXPO_PUBLIC_PRODUCTION_WALLETCONNECT_PROJECT_ID,
  WALLETCONNECT_RELAY_URL: undefined,
  WALLETCONNECT_VERIFY_URL: undefined,
});

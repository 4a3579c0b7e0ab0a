import { readFileSync } from 'node:fs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { withAndroidBackupRules } from './plugins/androidBackupRules';
import { withAndroidBuild } from './plugins/androidBuild';
import { withAndroidHttp } from './plugins/androidHttp';
import { withAndroidMainActivity } from './plugins/androidMainActivity';
import { withAndroidPush } from './plugins/androidPush';
import { withAndroidQuietUpdates } from './plugins/androidQuietUpdates';
import { withAndroidSigning } from './plugins/androidSigning';
import { withIosAppDelegate } from './plugins/iosAppDelegate';
import { withIosKits } from './plugins/iosKits';
import permissions from './plugins/permissions/en.json';
import permissionsInIndonesian from './plugins/permissions/id.json';
import { refuseBrokenRecords, refuseSandbox } from './plugins/refuseSandbox';
import { withStrangersPages } from './plugins/strangersPages';

const { env } = process;
const applicationId = env.EXPO_PUBLIC_APPLICATION_ID ?? 'com.zevok.dovra';
refuseSandbox(applicationId, env);
refuseBrokenRecords(env);

/** Hosts whose web addresses open in the app. */
const linkHosts = [
  ...(env.EXPO_PUBLIC_LINK_PREFIX_HOSTS?.split(',') ?? []),
  env.EXPO_PUBLIC_APPSFLYER_BRANDED_DOMAIN,
  env.EXPO_PUBLIC_APPSFLYER_ONELINK_HOST,
].filter((host) => host !== undefined && host !== '');

/** Where iPhones keep the backup of a web3 wallet's key. */
const iCloudContainer = `iCloud.com.zevok.dovra.web3${applicationId === 'com.zevok.dovra' ? '' : '.staging'}`;

/** The stores take a build only if its number is higher than all before: 3.59.2 is 3059002. */
const buildNumber = version.split('.').reduce((number, part) => number * 1000 + Number(part), 0);

// Without a project of one's own the app builds and runs, and nothing arrives anywhere.
const firebase = {
  android: env.GOOGLE_SERVICES_JSON ?? './plugins/firebase/google-services.json',
  ios: env.GOOGLE_SERVICE_INFO_PLIST ?? './plugins/firebase/GoogleService-Info.plist',
};

const config: ExpoConfig = {
  name: 'Dovra',
  slug: 'dovra',
  scheme: ['dovra', 'wc'],
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  locales: { en: { ios: permissions }, id: { ios: permissionsInIndonesian } },
  web: { bundler: 'metro', output: 'single', favicon: './assets/icon.png' },
  // What several screens share loads with the first of them, instead of at every start.
  experiments: { chunking: { mode: 'granular' } },

  ios: {
    bundleIdentifier: applicationId,
    buildNumber: String(buildNumber),
    googleServicesFile: firebase.ios,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    entitlements: {
      'aps-environment': 'production',
      'com.apple.developer.applesignin': ['Default'],
      'com.apple.developer.icloud-container-identifiers': [iCloudContainer],
      'com.apple.developer.icloud-services': ['CloudDocuments'],
      'com.apple.developer.ubiquity-container-identifiers': [iCloudContainer],
    },
    infoPlist: {
      // With what linked kits could ask for, whether or not the app ever lets them: the store looks for their code.
      ...permissions,
      CFBundleAllowMixedLocalizations: true,
      UIBackgroundModes: ['remote-notification'],
      // The most that a screen may ask for: videos turn with the phone, all others stay upright.
      UISupportedInterfaceOrientations: [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationLandscapeLeft',
        'UIInterfaceOrientationLandscapeRight',
      ],
    },
  },

  android: {
    package: applicationId,
    adaptiveIcon: {
      foregroundImage: './assets/icon-foreground.png',
      monochromeImage: './assets/icon-foreground.png',
      backgroundColor: '#0a60e0',
    },
    versionCode: buildNumber,
    googleServicesFile: firebase.android,
    // Kits ask for these. The app needs none of them, and the store takes access to pictures from galleries alone.
    blockedPermissions: [
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.READ_MEDIA_AUDIO',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
  },

  plugins: [
    // A phone set to a language that is written from the right would mirror pages, but not what fingers do on them.
    ['expo-localization', { supportedLocales: ['en', 'id'], supportsRTL: false }],
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 200,
        backgroundColor: '#ffffff',
        dark: { image: './assets/splash.png', backgroundColor: '#040509' },
      },
    ],
    'expo-secure-store',
    'expo-local-authentication',
    ['expo-camera', { recordAudioAndroid: false }],
    'expo-image-picker',
    // It writes pictures and never looks for any.
    ['expo-media-library', { granularPermissions: [] }],
    'expo-calendar',
    'expo-tracking-transparency',
    [
      'react-native-share',
      {
        android: ['com.whatsapp', 'com.instagram.android', 'com.twitter.android', 'org.telegram.messenger'],
        ios: ['whatsapp', 'instagram', 'twitter', 'tg'],
      },
    ],
    [
      'expo-build-properties',
      {
        // Firebase comes as static frameworks, which its Swift packages cannot be.
        ios: { useFrameworks: 'static' },
        android: { extraProguardRules: readFileSync('./plugins/release.pro', 'utf8') },
      },
    ],
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    '@react-native-firebase/crashlytics',
    '@react-native-firebase/messaging',
    '@react-native-firebase/perf',
    '@react-native-google-signin/google-signin',
    [
      '@sentry/react-native/expo',
      { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT, disableAutoUpload: !env.SENTRY_AUTH_TOKEN },
    ],
    [
      '@braze/expo-plugin',
      {
        enableBrazeIosPush: true,
        enableFirebaseCloudMessaging: true,
        firebaseCloudMessagingSenderId: JSON.parse(readFileSync(firebase.android, 'utf8')).project_info.project_number,
        androidHandlePushDeepLinksAutomatically: true,
      },
    ],
    'react-native-appsflyer',
    withAndroidBackupRules,
    withAndroidBuild,
    withAndroidHttp,
    withAndroidMainActivity,
    withAndroidPush,
    withAndroidQuietUpdates,
    withAndroidSigning,
    withStrangersPages,
    withIosKits,
    withIosAppDelegate,
  ] as ExpoConfig['plugins'],
};

export default config;

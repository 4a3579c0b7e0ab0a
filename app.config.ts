import type { ExpoConfig } from 'expo/config';

const applicationId = process.env.EXPO_PUBLIC_APPLICATION_ID ?? 'com.zevok.dovra';

const config: ExpoConfig = {
  name: 'Dovra',
  slug: 'dovra',
  scheme: 'dovra',
  version: require('./package.json').version,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  ios: { bundleIdentifier: applicationId },
  android: { package: applicationId },
  web: { bundler: 'metro', output: 'single' },
};

export default config;

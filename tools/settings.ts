/** The settings that point a build at one exchange on this machine; an empty address means the page's own origin. */
export const sandboxSettings = (url: string) => ({
  EXPO_PUBLIC_APPLICATION_ID: 'com.zevok.dovra.debug',
  EXPO_PUBLIC_DOVRA_API_BASE_URL: `${url}/retail`,
  EXPO_PUBLIC_DOVRA_CONTENT_BASE_URL: `${url}/content`,
  EXPO_PUBLIC_STRAPI_S3_BUCKET_BASE_URL: `${url}/media`,
  EXPO_PUBLIC_PRO_API_BASE_URL: `${url}/pro`,
  EXPO_PUBLIC_PRO_PERPS_API_BASE_URL: `${url}/perps`,
  EXPO_PUBLIC_PRO_WEBSOCKET_BASE_URL: `${url}/pro/stream`.replace(/^http/, 'ws'),
  EXPO_PUBLIC_PRO_PERPS_WEBSOCKET_BASE_URL: `${url}/perps/stream`.replace(/^http/, 'ws'),
  EXPO_PUBLIC_PRO_CHART_BASE_URL: `${url}/chart`,
  EXPO_PUBLIC_OUTSIDE_BASE_URL: `${url}/outside`,
  // What customers read of us; none of these names belongs to anybody.
  EXPO_PUBLIC_COMPANY_NAME: 'PT Dovra Indonesia',
  EXPO_PUBLIC_COMMUNITY_DISCORD_URL: 'https://discord.example/dovra',
  EXPO_PUBLIC_COMMUNITY_YOUTUBE_URL: 'https://youtube.example/dovra',
  EXPO_PUBLIC_COMMUNITY_TELEGRAM: 'dovra_example',
  EXPO_PUBLIC_COMMUNITY_INSTAGRAM: 'dovra.example',
  EXPO_PUBLIC_COMMUNITY_X: 'dovra_example',
  EXPO_PUBLIC_COMMUNITY_FACEBOOK: 'Dovra Example',
  EXPO_PUBLIC_COMMUNITY_FACEBOOK_ID: 'dovra.example',
});

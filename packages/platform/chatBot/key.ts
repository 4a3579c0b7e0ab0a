/** Lets the support chat forget a device. */
export const chatBotKey = {
  test: process.env.EXPO_PUBLIC_YELLOW_AI_API_KEY,
  production: process.env.EXPO_PUBLIC_PRODUCTION_YELLOW_AI_API_KEY,
};

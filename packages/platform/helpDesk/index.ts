/** The exchange's account at the help desk, and what its tickets are signed in with. */
export const helpDesk = {
  domain: process.env.EXPO_PUBLIC_FRESHDESK_DOMAIN,
  key: process.env.EXPO_PUBLIC_FRESHDESK_API_KEY,
};

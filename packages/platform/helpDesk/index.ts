/** Signs in at the help desk to file a customer's ticket. */
export const helpDeskKey = process.env.EXPO_PUBLIC_FRESHDESK_API_KEY;

/** The share of a friend's fees that a customer gets, in percent. */
export const K_REFERRAL_COMMISSION_PERCENTAGE = 20;

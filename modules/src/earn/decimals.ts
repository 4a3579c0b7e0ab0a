/** Totals in earn have more decimals: interest comes in smaller parts than a coin can be sent in. */
export const K_MAX_DP_EARN = 9;

const withAt = (text: string) => (text.startsWith('@') ? text : `@${text}`);

/** A referral code is its owner's username. This is how the exchange keeps it. */
export const sanitizeCode = (code = '') => withAt(code.toLowerCase());

/** The same as the customer typed it, which is how it is shown. */
export const sanitizeUsername = (username = '') => withAt(username);

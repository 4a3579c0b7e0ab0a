/** The name of one of our accounts, and what is the customer's own in it. */
export const splitAccountName = (name = ''): [prefix: string, own: string] => [name.slice(0, 9), name.slice(9)];

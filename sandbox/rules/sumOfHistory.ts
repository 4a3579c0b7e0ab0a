import type { Account, Exchange } from '../exchange.ts';

/** For tests: what a customer must have after all that their history tells of. */
export function sumOfHistory(exchange: Exchange, account: Account): Map<string, bigint> {
  const sums = new Map<string, bigint>();
  const add = (currency: string, units: bigint) => sums.set(currency, (sums.get(currency) ?? 0n) + units);
  for (const { paid, received, status } of exchange.history.of(account.id)) {
    if (status !== 'success') continue;
    if (paid) add(paid.currency, -paid.units);
    if (received) add(received.currency, received.units);
  }
  // Interest on coins that stay in Earn has a list of its own.
  for (const interest of exchange.earn.interests)
    if (interest.account === account.id) add(interest.code, interest.units);
  // So have futures.
  for (const { realised_pnl, fee } of exchange.futures.fillsOf(account)) {
    add('USDT', BigInt(Math.round(Number(realised_pnl ?? -fee) * 1e6)));
  }
  return sums;
}

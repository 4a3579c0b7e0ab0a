/*
 * Asks page after page, using the created_at of the last order as the next end, until an order
 * matches, a page is empty or that end stops moving, which would otherwise loop forever.
 */
import type { Ask } from 'packages/network';
import { getOpenOrders, type OrderFilter, type RetailLimitOrder } from './api';

/** Looks through all pages of the open orders, the latest first. */
export async function findOpenOrder(
  ask: Ask,
  filter: OrderFilter,
  matches: (order: RetailLimitOrder) => boolean,
): Promise<RetailLimitOrder | undefined> {
  let end: string | undefined;
  for (;;) {
    const orders = (await ask(getOpenOrders(filter, end))).data.data;
    const found = orders.find(matches);
    const next = orders.at(-1)?.created_at;
    if (found || !next || next === end) return found;
    end = next;
  }
}

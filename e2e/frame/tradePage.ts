import { expect, type Page } from '@playwright/test';
import type { Customer } from './customer.ts';
import type { ExchangeDesk } from './exchange.ts';
import { logIn } from './logIn.ts';

/** The trade page of a customer with money in Pro, as they know it. */
export class TradePage {
  private readonly page: Page;
  constructor(page: Page) {
    this.page = page;
  }

  at = (id: string) => this.page.getByTestId(id).filter({ visible: true });
  field = (name: 'price' | 'amount' | 'total') => this.at(`et-trade-${name}`);
  isEmpty = async () => {
    for (const name of ['price', 'amount', 'total'] as const) await expect(this.field(name)).toHaveValue('');
  };
  /** What the order can be paid with. */
  available = async () => numberIn((await this.at('lbl-available-amount').textContent())!);
  writes = async (order: { price?: string; amount?: string; total?: string }) => {
    for (const [name, value] of Object.entries(order)) await this.field(name as 'price').fill(value);
  };
  orders = () => this.at('btn-place-order').click();
  /** From the drawer. */
  changesTo = async (market: string) => {
    await this.at('btn-market-side').click();
    await this.at(`lbl-market-price-${market}`).click();
    await expect(this.at('lbl-market')).toHaveText(market.endsWith('-PERP') ? market : market.replace('-', '/'));
  };
}

export const numberIn = (text: string) => Number(text.replace(/[^\d,]/g, '').replace(',', '.'));

/** A verified customer with a hundred million rupiah and half a bitcoin in Pro, at the bitcoin market. */
export async function startsTrading(customer: Customer, exchange: ExchangeDesk) {
  const sari = await exchange.hasSari();
  await exchange.paysIntoPro(sari, { IDR: '100000000', BTC: '0.5' });
  await exchange.setsPrices({ BTC: 1_000_000_000, ETH: 50_000_000 });
  await logIn(customer, sari);
  await customer.opens('/pro/trade');
  const trade = new TradePage(customer.page);
  await trade.changesTo('BTC-IDR');
  await expect.poll(trade.available).toBe(100_000_000);
  const sent = async () => (await exchange.requestsTo('place-order')).length;
  return { sari, trade, sent };
}

/*
 * Brings a customer to the bitcoin futures market and wraps that page in short helpers.
 * `startsFutures` sets the prices before the log-in, so that the market opens on known figures,
 * and hands back the account, the helpers and a counter of requests. The helpers share one browser
 * page and one exchange: a test acts on the screen, moves the price underneath it and then reads
 * the screen again.
 */
import { expect, type Page } from '@playwright/test';
import type { Customer } from './customer.ts';
import type { ExchangeDesk } from './exchange.ts';
import { logIn } from './logIn.ts';
import { numberIn } from './tradePage.ts';

const BTC = 'BTCUSDT-PERP';
/**
 * Turns dollars into the unit that `setsPrices` takes: a bitcoin at 100,000 dollars is set as
 * 1,600,000,000.
 */
const DOLLAR = 16_000;

type Order = { price?: string; size?: string; takeProfit?: string; stopLoss?: string };
const fields = {
  price: 'et-trade-price',
  size: 'et-trade-size',
  takeProfit: 'et-simple-tp',
  stopLoss: 'et-simple-sl',
};

/** The bitcoin page of a customer who trades futures, as they know it. */
export class FuturesPage {
  private readonly page: Page;
  private readonly exchange: ExchangeDesk;
  constructor(page: Page, exchange: ExchangeDesk) {
    this.page = page;
    this.exchange = exchange;
  }

  at = (id: string) => this.page.getByTestId(id).filter({ visible: true });
  field = (name: keyof Order) => this.at(fields[name]);
  /**
   * Reads the last visible match once, without waiting for its value to settle. A minus counts
   * only as the very first character.
   */
  number = async (id: string) => {
    const text = (await this.at(id).last().textContent())!;
    return numberIn(text) * (text.startsWith('-') ? -1 : 1);
  };
  writes = async (order: Order) => {
    for (const [name, value] of Object.entries(order)) await this.field(name as 'price').fill(value);
  };
  sheet = () => this.page.getByRole('dialog').filter({ visible: true }).last();
  /**
   * The option may be a test id or the exact words in the topmost sheet, and `or` takes whichever
   * turns up. Should both match different elements, Playwright's strictness makes the click fail.
   */
  chooses = async (list: string, option: string) => {
    await this.at(list).click();
    await this.at(option)
      .or(this.sheet().getByText(option, { exact: true }))
      .click();
  };
  /** Bitcoin comes to cost that many dollars, and whatever waits for it happens. */
  priceGetsTo = async (dollars: number) => {
    // The price has to change before time passes, or the five seconds would run at the old one.
    await this.exchange.setsPrices({ BTC: dollars * DOLLAR });
    await this.exchange.letsPass({ seconds: 5 });
  };
  /**
   * The brackets are part of the match, so that 1 is not found in 10.
   */
  has = async (positions: number, orders: number) => {
    await expect(this.at('btn-tab-position')).toContainText(`(${positions})`);
    await expect(this.at('btn-tab-openorder')).toContainText(`(${orders})`);
  };
}

/** A customer with 2,000 dollars in futures, at the bitcoin market, where one costs 100,000 of them. */
export async function startsFutures(customer: Customer, exchange: ExchangeDesk) {
  const sari = await exchange.hasSari();
  await exchange.setsPrices({ USDT: DOLLAR, BTC: 100_000 * DOLLAR, ETH: 4000 * DOLLAR });
  await logIn(customer, sari);
  await customer.opens(`/pro/futures/trade?symbol=${BTC}`);
  const futures = new FuturesPage(customer.page, exchange);
  await futures.at('lbl-bid-price-0').waitFor();
  await futures.has(0, 0);
  const sent = async (address: string) => (await exchange.requestsTo(address)).length;
  return { sari, futures, sent };
}

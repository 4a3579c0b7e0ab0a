/*
 * Follows a customer through the news and the calendar of events. One journey switches between
 * sources, reads a list to its end and opens an article. The other asks for a reminder as a guest,
 * then again once logged in, and counts the requests that reached the exchange, since the screen
 * alone can't show that none was sent.
 */
import { expect } from '@playwright/test';
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Sari reads the news of one source until there is no more', async ({ customer, exchange }) => {
  const { page } = customer;
  await customer.opens('/explore');
  await customer.sees('Latest news');
  await customer.scrollsTo('More news');
  await customer.presses('News');
  // Looked up anew at each use, so first and last follow the list as it changes source or grows.
  const links = page.getByRole('link').filter({ visible: true });
  await expect(links.first()).toContainText('Bitcoin');
  await customer.presses({ en: 'Source: All sources', id: 'Source: Semua sumber' });
  await customer.presses('Indonesian publishers');
  await customer.sees('You now read news from Indonesia.');
  await expect(links.first()).toContainText('Ethereum');

  // An article that is published meanwhile pushes the last one of this page onto the next.
  await exchange.switches({ freshArticles: 1 });
  // Each round brings the last link into view, which may load more below it; the short wait inside
  // leaves time for many rounds within the minute.
  await expect(async () => {
    await links.last().scrollIntoViewIfNeeded();
    await expect(page.getByText(/^(See all news|Lihat semua berita)$/).filter({ visible: true })).toBeVisible({
      timeout: 500,
    });
  }).toPass({ timeout: 60_000 });

  // The wait for the new tab starts before the click, or a tab that opens quickly would be missed.
  const [article] = await Promise.all([page.waitForEvent('popup'), links.last().click()]);
  expect(article.url()).toContain('/strangers/news/');
  await article.close();

  await customer.presses({ en: 'Source: Indonesia', id: 'Source: Indonesia' });
  await customer.presses('Publishers from abroad, in English');
  await customer.sees('No news from this source yet');
  await customer.presses('See all sources');
  await expect(links.first()).toBeVisible();
});

journey('Sari wants to be told of an event', async ({ customer, exchange }) => {
  await customer.opens('/explore/2');
  await customer.page.getByTestId('list-crypto-calendar-4').click();
  await customer.presses('Remind me');
  await customer.presses('Log in');
  const sari = await exchange.hasCustomer();
  await customer.opens('/login/email');
  expect(await exchange.requestsTo('/reminder')).toEqual([]);
  await logIn(customer, sari);
  await customer.opens('/marketing/crypto-event/5');
  await customer.presses('Remind me');
  await customer.sees("We'll remind you.");
  expect(await exchange.requestsTo('/reminder')).toHaveLength(1);
  // After a reload the button can't owe its state to what the page had in memory.
  await customer.reloads();
  await customer.presses('Reminder on');
  await customer.sees('Remind me');
  await customer.opens('/marketing/crypto-event/999');
  await customer.sees("We couldn't find this page");
});

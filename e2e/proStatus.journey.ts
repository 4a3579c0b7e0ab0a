/*
 * Sets the status that the exchange reports for Pro and checks what the settings and the dashboard
 * make of it. The last part lets time pass on a fake clock to see that the login is renewed.
 */
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('A customer sees whether Pro is open', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  // The plan comes first, since the page asks for the status while it opens.
  const startsWhilePro = async (status: 'LIVE' | 'MAINTENANCE' | 'OFF', address: string) => {
    await exchange.plans({ url: 'exchange-status', email: sari.email, status: 200, body: { data: { status } } });
    await customer.opens(address);
  };
  await logIn(customer, sari);

  await startsWhilePro('MAINTENANCE', '/settings');
  await customer.sees('Maintenance');
  await startsWhilePro('LIVE', '/settings');
  await customer.doesNotSee('Maintenance');
  await customer.sees('Switch to Dovra Pro');
  await startsWhilePro('OFF', '/settings');
  await customer.doesNotSee('Switch to Dovra Pro');
  await customer.sees('Security');

  await startsWhilePro('OFF', '/dashboard');
  await customer.doesNotSee('Pro');
  await customer.sees('Web3');
  // A status that can't be fetched must not hide Pro, unlike one that says OFF.
  await exchange.plans({ url: 'exchange-status', email: sari.email, status: 502 });
  await customer.opens('/dashboard');
  await customer.sees('Pro');

  // Whoever stays there for long stays signed in.
  await customer.page.clock.install();
  await customer.opens('/pro');
  await customer.isOnTab('Pro');
  await customer.presses('Got it');
  const renewal = customer.page.waitForResponse(/token\/refresh/);
  await customer.page.clock.fastForward(300_000);
  const token = await (await renewal).headerValue('authorization');
  // Waits for a request that carries the renewed token, which shows that it is used and not just
  // received. The listening starts before the presses that cause one.
  const nextRequest = customer.page.waitForRequest(
    async (request) => (await request.headerValue('authorization')) === token,
  );
  await customer.presses('Exchange');
  await customer.presses('Profile and settings');
  await customer.presses('Security');
  await nextRequest;
});

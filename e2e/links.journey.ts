import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey('Links open their page, and going back leads home', async ({ customer, exchange }) => {
  await customer.opens();
  await customer.presses('Skip');
  await customer.isOnTab('Home');
  await customer.opens('/explore');
  await customer.isOnTab('Explore');

  // A stranger's words must not stand on a page of ours.
  await customer.opens('/no/such/page?title=You+have+won&ctaText=Claim');
  await customer.sees("We couldn't find this page");
  await customer.doesNotSee('You have won');
  await customer.presses('Go back');
  await customer.isOnTab('Home');

  // Whoever has only a keyboard goes on where they were.
  await customer.presses('Profile and settings');
  await customer.sees('Settings');
  await customer.goesBack();
  await customer.standsOn('Profile and settings');

  const sari = await exchange.hasCustomer();
  await customer.opens('/user/devices');
  await customer.presses('Log in');
  await customer.sees('Welcome back');
  await logIn(customer, sari);

  await customer.opens('/user/devices');
  await customer.sees('This device');
  await customer.presses('Back');
  await customer.isOnTab('Home');

  // Log-in pages are for guests.
  await customer.opens('/login/email');
  await customer.isOnTab('Home');
});

/*
 * Covers the PIN lock that comes up when the exchange has ended a log-in: who gets past it, and
 * where they land. The exchange ends the log-in behind the app's back, so the lock appears only
 * with the next thing the app asks for, such as a refresh or a newly opened page. After unlocking,
 * the customer must reach the page that was wanted, but only that customer and only once.
 */
import { expect } from '@playwright/test';
import { Customer } from './frame/customer.ts';
import { journey } from './frame/journey.ts';
import { choosePin, logIn } from './frame/logIn.ts';

/**
 * Has to be the PIN that `logIn` and `choosePin` set up, since it opens the lock after both.
 */
const PIN = '280945';

journey('Sari unlocks the app and is back at the page she opened, once', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  const unlocksAtExchange = async () => (await exchange.requestsTo('/v3/user/login/pin')).length;
  await logIn(customer, sari);

  await customer.opens();
  await customer.presses('Profile and settings');
  await customer.sees(sari.username.username);
  await exchange.logsOut(sari);
  // Ending the log-in changes nothing on the screen; this refresh makes the app ask the exchange
  // and learn of it.
  await customer.pullsToRefresh();
  await customer.sees('Enter your PIN');
  const before = await unlocksAtExchange();
  await customer.typesPin('111111');
  await customer.sees("That PIN doesn't match. Try again.");
  // The wrong PIN is turned down on the device, without a request. The message is awaited first,
  // so the app has made up its mind before the requests are counted.
  expect(await unlocksAtExchange()).toBe(before);
  await customer.doesNotSee("That PIN doesn't match. Try again.");
  await customer.typesPin(PIN);
  await customer.sees('Explore');

  await exchange.logsOut(sari);
  // Opened while locked: the PIN must lead on to this page and not to the home.
  await customer.opens('/user/devices');
  await customer.sees('Enter your PIN');
  await customer.typesPin(PIN);
  await customer.sees('This device');

  await customer.presses('Back');
  await customer.presses('Profile and settings');
  await customer.sees(sari.username.username);
  await exchange.logsOut(sari);
  await customer.pullsToRefresh();
  await customer.sees('Enter your PIN');
  // Going back doesn't get around the lock. After it she lands at home, because the devices page
  // was already shown to her once and must not come up again.
  await customer.goesBack();
  await customer.typesPin(PIN);
  await customer.sees('Explore');
  await customer.doesNotSee('This device');
});

journey('Sari has lost her phone, and her PIN opens nothing there any more', async ({ customer, exchange }) => {
  const sari = await exchange.hasCustomer();
  await logIn(customer, sari);

  // Ends more than the log-in: this phone no longer belongs to her account. The lock still comes
  // up, because the app learns of it only when the PIN is used.
  await exchange.removesDevices(sari);
  await exchange.logsOut(sari);
  await customer.opens('/login');
  await customer.sees('Enter your PIN');
  // A link of a mail opens all the same, and what lies behind it is the lock.
  await customer.opens('/change-password');
  await customer.sees('Choose a new password');
  await customer.presses('Back');
  await customer.sees('Enter your PIN');
  // The right PIN, and still refused, with a full log-in as the only way on.
  await customer.typesPin(PIN);
  await customer.sees("We've logged you out to keep your account safe. Log in to continue.");
  await customer.presses('Log in');
  await customer.sees('Welcome back');
});

journey(
  'Sari has forgotten her PIN and gives the phone to Budi, who opens it with his',
  async ({ customer, exchange }) => {
    const sari = await exchange.hasCustomer();
    const budi = await exchange.hasCustomer();
    await logIn(customer, sari);
    await exchange.logsOut(sari);
    await customer.opens('/settings');
    await customer.sees('Enter your PIN');
    await customer.presses('Log in again');
    await customer.presses('Log in with email');
    await customer.types('Email', budi.email);
    await customer.types('Password', budi.password);
    await customer.presses('Log in');
    await choosePin(customer);

    await customer.presses('Not now');
    await customer.sees('Verify your identity in a few minutes');
    await customer.presses('Not now');
    await customer.presses('Profile and settings');
    await customer.sees(budi.username.username);

    // The page that Sari wanted is not for him.
    await exchange.logsOut(budi);
    // The press needs the exchange, which no longer knows his log-in, so the lock comes up for
    // Budi now.
    await customer.presses('Security');
    await customer.sees('Enter your PIN');
    await customer.typesPin(PIN);
    await customer.isOnTab('Home');
  },
);

journey(
  'Whoever copies what her browser stores has neither her log-in nor her PIN',
  async ({ customer, exchange, language }) => {
    const sari = await exchange.hasCustomer();
    await logIn(customer, sari);
    const stored = await customer.page.evaluate(() => ({ ...localStorage }));
    // Makes sure that there is something to copy. If these entries were missing or renamed, the
    // rest would pass without proving anything.
    expect(Object.keys(stored).filter((name) => /(sign-in|pin_value)$/.test(name))).toHaveLength(2);

    // A page made from the browser gets a context of its own, sharing no storage with hers. It
    // doesn't take over her settings either, so the base URL is given again.
    const page = await customer.page.context().browser()!.newPage({ baseURL: exchange.url });
    // Runs before the app's own code, so the app starts with the copied entries already in place.
    await page.addInitScript((stored) => Object.assign(localStorage, stored), stored);
    const thief = new Customer(page, language);
    await thief.opens('/user/devices');
    await thief.presses('Log in');
    await thief.sees('Welcome back');
    await page.close();

    // Her own browser still opens the page: the attempt with the copy hasn't logged her out.
    await customer.opens('/user/devices');
    await customer.sees('This device');
  },
);

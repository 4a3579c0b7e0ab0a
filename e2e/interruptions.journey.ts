/*
 * Follows the app through moments when it can't go on as usual: maintenance, a version that is too
 * old, pieces of the app that no longer load, and a reload in the middle of a task. A journey
 * first reaches a working page, unless the start itself is the subject, then brings the trouble
 * about and checks that the customer gets out of it. Failures that are brought about on purpose
 * are taken out of `faults` at the end, so that others still stand out.
 */
import { journey } from './frame/journey.ts';
import { logIn } from './frame/logIn.ts';

journey(
  'The exchange goes into maintenance under the feet of a customer, and comes back',
  async ({ customer, exchange }) => {
    await customer.hasReleasedApp();
    // Has to come before the app is opened, so that its timers run on the clock that is moved
    // forward below.
    await customer.page.clock.install();
    await customer.opens();
    await customer.presses('Skip');
    await customer.presses('Profile and settings');
    await customer.sees('Settings');
    await exchange.isInMaintenance(true);
    // Timers due within these ten seconds fire now, so the app notices the maintenance without a
    // press and without a real wait.
    await customer.page.clock.fastForward(10_000);
    await customer.sees("We're improving Dovra");
    await customer.reloads();
    await customer.sees("We're improving Dovra");
    await exchange.isInMaintenance(false);
    // Nobody presses or reloads here: the app has to find out for itself that the exchange is
    // back.
    await customer.isOnTab('Home');
    await customer.doesNotSee("We're improving Dovra");
  },
);

journey('A version that is too old gives way to the new one', async ({ customer, exchange }) => {
  // Answers the request whose URL holds this text. It is planned only after the first start, so
  // that start runs undisturbed and the reload meets it.
  const tooOld = {
    url: 'name=app_force_update',
    status: 200,
    body: [{ type: { name: 'app_force_update' }, widgetprops: [{ name: 'version', value: '<99' }] }],
  };
  await customer.opens();
  await customer.presses('Skip');
  await customer.isOnTab('Home');
  await customer.presses('Profile and settings');
  await customer.sees('Settings');
  await exchange.plans(tooOld);
  await customer.reloads();
  await customer.sees('A new version is ready');
  // Going back must not get her past the notice: the button is still there to be pressed.
  await customer.goesBack();
  await customer.presses('Update now');
  await customer.isOnTab('Home');

  // Opened by its address while no such answer is planned, the page must lead home too, and not
  // hold her there.
  await customer.opens('/need-update');
  await customer.presses('Update now');
  await customer.isOnTab('Home');
});

journey('After a release, an open page finds its way to the new version', async ({ customer, exchange, faults }) => {
  await customer.opens();
  await customer.presses('Skip');
  await customer.isOnTab('Home');
  // No connection for this page, nor for the question whether a fresh start would help. What the home still asks for
  // arrives: a failure of its own would be told of above the page.
  await customer.page.route('**', (route) =>
    route.request().method() === 'HEAD' || route.request().url().includes('SettingsScreen')
      ? route.abort()
      : route.continue(),
  );
  await customer.presses('Profile and settings');
  await customer.sees("We couldn't open this page");
  await customer.page.unroute('**');
  await customer.goesBack();
  // The connection is back, but this piece of the app is gone, as when a release has replaced it.
  // The page must open all the same, without a message.
  await exchange.plans({ url: 'SettingsScreen', status: 404 });
  await customer.presses('Profile and settings');
  await customer.sees('Settings');

  await exchange.plans({ url: 'DarkModeSwitchScreen', status: 404 });
  await customer.presses('Theme');
  await customer.sees("We couldn't open this page");
  // Unlike the settings just before, this missing piece does show the message, and a press gets
  // the page.
  await customer.presses('Try again');
  await customer.sees('Automatic');

  // Developers hear of both; nothing else may go wrong on the way.
  const others = faults.filter((fault) => !/ERR_FAILED|(Settings|DarkModeSwitch)Screen/.test(fault));
  // Changed in place, because the journey was handed this very array; a new one would leave the
  // expected faults in it.
  faults.splice(0, faults.length, ...others);
});

journey(
  'Newcomers are welcomed while the texts are still on their way; without them no other page opens',
  async ({ customer, faults }) => {
    // Covers the texts of both languages, whichever the journey runs in.
    const texts = /web\/(en|id)-/;
    await customer.page.route(texts, (route) => route.abort());
    await customer.opens();
    await customer.sees('Skip');
    await customer.presses('Log in');
    await customer.sees("We couldn't open this page");
    await customer.page.unroute(texts);
    await customer.presses('Try again');
    await customer.sees('Log in with email');
    faults.splice(0, faults.length, ...faults.filter((fault) => !/ERR_FAILED|AsyncRequireError/.test(fault)));
  },
);

journey(
  'Loaded anew in the middle of a task, the app needs one step back to leave it',
  async ({ customer, exchange }) => {
    await logIn(customer, await exchange.hasSari());
    await customer.opens('/wallet/usdt');
    await customer.presses('Withdraw');
    await customer.presses('Citra');
    await customer.sees('Available balance');
    await customer.page.getByTestId('pin_1').filter({ visible: true }).click();
    await customer.page.getByTestId('btn-confirm-amount').click();
    await customer.sees('Check your send');
    // The recipient and the amount are gone after the reload, so the task starts again at its
    // first question.
    await customer.reloads();
    await customer.sees('Who do you want to send to?');
    // One step must reach the wallet, where Withdraw can be pressed. Steps left over from before
    // the reload would lead into the task again.
    await customer.goesBack();
    await customer.presses('Withdraw');
    await customer.sees('Who do you want to send to?');
    await customer.goesBack();
    await customer.presses('Deposit');
  },
);

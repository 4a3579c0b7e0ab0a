/*
 * Opens the app without an account and expects the log-in.
 */
import { journey } from './frame/journey.ts';

journey('Somebody opens the app for the first time', async ({ customer }) => {
  await customer.opens();
  await customer.sees('Log in');
});

/*
 * Checks that leaving reaches the messaging service only after `changeUser` has marked a customer
 * as known; importing `BrazeAnalytics` registers the listener.
 */
import { messaging } from 'packages/platform/messaging';
import { forgetCustomer } from 'packages/storage';
import { BrazeAnalytics } from './BrazeAnalytics';

test('the messaging service forgets a customer who leaves, and no guest', async () => {
  const forget = jest.spyOn(messaging, 'forgetCustomer');
  await forgetCustomer();
  expect(forget).not.toHaveBeenCalled();
  await BrazeAnalytics.changeUser('user-7');
  await forgetCustomer();
  // The first call deleted the mark, so this one finds a guest.
  await forgetCustomer();
  expect(forget).toHaveBeenCalledTimes(1);
});

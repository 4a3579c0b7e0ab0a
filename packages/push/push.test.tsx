/*
 * Lets two customers leave one after the other on the same device. The mocked messaging module
 * hands out a numbered address, and the number moves on with each deletion that succeeds.
 */
import { act, render, waitFor } from '@testing-library/react';
import { pushMessaging } from 'packages/platform/messaging/push';
import { forgetCustomer } from 'packages/storage';
import { Text } from 'react-native';
import { TokenProvider, useToken } from './index';

const Address = () => <Text>{useToken().token ?? 'none'}</Text>;

test('the next customer has an address of their own, also after one who left without a connection', async () => {
  let address = 1;
  jest.spyOn(pushMessaging, 'checkPermission').mockResolvedValue({ status: 'granted' });
  jest.spyOn(pushMessaging, 'getToken').mockImplementation(async () => `address-${address}` as never);
  const drop = jest.spyOn(pushMessaging, 'deleteToken').mockImplementation(async () => {
    address += 1;
    return undefined;
  });
  const app = render(<Address />, { wrapper: TokenProvider });
  await app.findByText('address-1');
  await act(forgetCustomer);
  await app.findByText('address-2');

  // Fails the next deletion alone, so the counter stays at 2 and the stored mark remains. The
  // mount at the end finds that mark, deletes once more and gets address-3.
  drop.mockRejectedValueOnce(new Error('offline'));
  await act(forgetCustomer);
  await waitFor(() => expect(drop).toHaveBeenCalledTimes(2));
  app.getByText('none');
  app.unmount();
  await render(<Address />, { wrapper: TokenProvider }).findByText('address-3');
});

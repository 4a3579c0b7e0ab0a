/*
 * Opens the app with three small pages and checks when an error message disappears. The same
 * message is tried on a step back, where it has to stay, and on a replaced page, where it has to
 * go.
 */
import { StackActions } from '@react-navigation/native';
import { screen, waitFor } from '@testing-library/react';
import { navigationService } from 'packages/navigation';
import { SnackbarService } from 'packages/tessel-ui';
import { Text } from 'react-native';
import { startUp } from '../startup/startUp';
import { openAppAs } from '../testApp';
import { useErrorsEndWithPages } from './useErrorsEndWithPages';

/**
 * Carries the hook, and stays mounted under a pushed page, so it sees both the push and the way
 * back.
 */
function Stake() {
  useErrorsEndWithPages();
  return <Text>Stake DVQ</Text>;
}
const Staked = () => <Text>You have staked</Text>;

test('an error ends with the next page, also where that throws its own away, and stays on the way back', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  startUp();
  await openAppAs({}, { Stake, TransactionHistoryScreen: Staked, WithdrawSuccessScreen: Staked });
  const fail = async () => {
    void SnackbarService.show({ type: 'danger', description: 'No answer' });
    await screen.findByText('No answer');
    // What opens a page at once belongs to it.
    await new Promise((resolve) => setTimeout(resolve, 20));
  };
  await navigationService.dispatch(StackActions.push('TransactionHistoryScreen'));
  await screen.findByText('You have staked');
  await fail();
  await navigationService.back();
  await waitFor(() => expect(screen.queryByText('You have staked')).toBeNull());
  // The page that was left is gone and Stake was already in the stack before, which makes this a
  // way back.
  expect(screen.queryByText('No answer')).not.toBeNull();

  await fail();
  // Replacing also removes the old page, but the new one was not in the stack before, so it counts
  // as the next page.
  await navigationService.dispatch(StackActions.replace('WithdrawSuccessScreen'));
  await waitFor(() => expect(screen.queryByText('No answer')).toBeNull());
});

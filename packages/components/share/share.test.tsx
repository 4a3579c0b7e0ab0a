/*
 * Presses "Copy link" in a rendered `ShareBottomSheet`, first without a message and then with one,
 * and checks that the alert comes only after a real copy.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { ShareBottomSheet } from 'packages/components';
import { Alert, Text } from 'react-native';

test('only a text that was copied is said to be copied', async () => {
  const writeText = jest.fn(async () => {});
  Object.defineProperty(navigator, 'clipboard', { value: { writeText }, configurable: true });
  const told = jest.spyOn(Alert, 'alert');
  const sheet = (message?: string) => (
    <NavigationContainer>
      <ShareBottomSheet title="Invite" ShareImage={<Text>Picture</Text>} message={message} />
    </NavigationContainer>
  );
  const { rerender } = render(sheet());
  fireEvent.click(screen.getByText('Copy link'));
  // Copying is asynchronous, so an alert could still come after the click. `waitFor` is no help
  // here: it would pass at once on something that has not happened yet.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(told).not.toHaveBeenCalled();

  rerender(sheet('dovra.test/ayu'));
  fireEvent.click(screen.getByText('Copy link'));
  await waitFor(() => expect(told).toHaveBeenCalledTimes(1));
  expect(writeText).toHaveBeenCalledWith('dovra.test/ayu');
});

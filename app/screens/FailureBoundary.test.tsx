/*
 * Lets a child throw inside the boundary, then mends it and checks that a press on retry brings it
 * back.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { FailureBoundary } from './FailureBoundary';

let isBroken = true;

function Shell() {
  if (isBroken) throw new Error('widgetprops.map is not a function');
  return 'Home';
}

const Sorry = ({ onRetry }: { onRetry: () => void }) => <Text onPress={onRetry}>Try again</Text>;

test('whatever fails, the customer reads something and can try again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <FailureBoundary Failed={Sorry}>
      <Shell />
    </FailureBoundary>,
  );
  // Must come before the press, as the retry renders `Shell` again and it would throw once more.
  isBroken = false;
  fireEvent.click(screen.getByText('Try again'));
  screen.getByText('Home');
});

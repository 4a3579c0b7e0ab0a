import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { lazy } from './lazy';

/** Like the app's own: it shows a failed screen's error, and a press tries again. */
class Boundary extends Component<{ children: ReactNode }> {
  override state = { error: undefined };
  static getDerivedStateFromError = (error: unknown) => ({ error });
  override render() {
    if (this.state.error === undefined) return this.props.children;
    return <Text onPress={() => this.setState({ error: undefined })}>Try again</Text>;
  }
}

test('a screen that has been open before shows at once', async () => {
  const Screen = lazy(async () => ({ default: () => <Text>Wallet</Text> }));
  render(<Screen />);
  await screen.findByText('Wallet');
  cleanup();
  render(<Screen />);
  screen.getByText('Wallet');
});

test('a screen that did not load can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  // The page has been loaded anew a moment ago, which did not help.
  sessionStorage.setItem('dovra_reloaded_at', String(Date.now()));
  let isOnline = false;
  const Screen = lazy(async () => {
    if (!isOnline) throw new Error('No connection');
    return { default: () => <Text>Wallet</Text> };
  });
  render(
    <Boundary>
      <Screen />
    </Boundary>,
  );
  const again = await screen.findByText('Try again');
  isOnline = true;
  fireEvent.click(again);
  await screen.findByText('Wallet');
});

/*
 * Checks that a Modal keeps its children drawn while it leaves, that awaitHide resolves only after
 * they are gone, and that content held back during the animation is drawn once it ends.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Modal } from 'packages/components';
import { createRef } from 'react';
import { Text } from 'react-native';

test('its owner goes on when the modal has left the screen, not before', async () => {
  const modal = createRef<Modal>();
  const page = (isVisible: boolean) => (
    <Modal ref={modal} isVisible={isVisible}>
      <Text>Banks</Text>
    </Modal>
  );
  const { rerender } = render(page(false));
  // Not shown yet, so there is no promise to wait for and this resolves at once; otherwise the
  // test would hang here.
  await modal.current?.awaitHide();

  rerender(page(true));
  expect(screen.getByText('Banks')).toBeTruthy();
  rerender(page(false));
  expect(screen.getByText('Banks')).toBeTruthy();
  const seen = modal.current?.awaitHide().then(() => screen.queryByText('Banks'));
  // Opened and closed again while it leaves: who waits still hears of the end.
  rerender(page(true));
  rerender(page(false));
  await waitFor(() => expect(screen.queryByText('Banks')).toBeNull());
  expect(await seen).toBeNull();
});

test('heavy content waits until the modal stands still', async () => {
  render(
    <Modal isVisible hideModalContentWhileAnimating>
      <Text>Banks</Text>
    </Modal>,
  );
  expect(screen.queryByText('Banks')).toBeNull();
  expect(await screen.findByText('Banks')).toBeTruthy();
});

/*
 * Renders an address and a memo section next to the real snackbar and sheet services, over a fake
 * clipboard and fake permissions. The steps share those two objects and change them as they go, so
 * their order matters: first an honest clipboard, then a replacing one that may not be read, then
 * one that may.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  SnackbarService,
  SnackbarServiceComponent,
} from 'packages/tessel-ui';
import { ReceiveAddressMemoSection } from './ReceiveAddressMemoSection';

const address = '0x52908400098527886E0F7030069857D2E4169EE7';
/**
 * `replaces` plays the program that tampers with what is written; at first it hands the text back
 * unchanged.
 */
const clipboard = { text: '', replaces: (text: string) => text };

// Defined rather than assigned, because the browser's own `navigator.clipboard` has no setter.
Object.defineProperty(navigator, 'clipboard', {
  value: {
    writeText: async (text: string) => {
      clipboard.text = clipboard.replaces(text);
    },
    readText: async () => clipboard.text,
  },
});
/**
 * The navigator keeps this very object, so putting another `query` on it later changes what the
 * code under test is told.
 */
const permissions = { query: async () => ({ state: 'granted' }) };
Object.defineProperty(navigator, 'permissions', { value: permissions });

test('a program that replaces a copied address is noticed, and nothing else is taken for one', async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  render(
    <>
      <ReceiveAddressMemoSection title="Address" text={address} />
      <ReceiveAddressMemoSection title="Memo" text="4711" />
      <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </>,
  );
  const copy = (place = 0) => fireEvent.click(screen.getAllByTestId('btn-copy')[place]!);
  const isWarned = () => screen.queryByText('Your clipboard was changed') !== null;

  copy();
  await waitFor(() => expect(clipboard.text).toBe(address));
  // 500 ms outlasts the 300 ms that the section waits before it looks, so a wrong warning would be
  // on screen by now.
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(isWarned()).toBe(false);

  // Whoever copies the memo right after the address has changed the clipboard themselves.
  copy(0);
  // Comes well within the 300 ms of the first copy, whose check must then give up instead of
  // comparing the address with 4711.
  copy(1);
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(clipboard.text).toBe('4711');
  expect(isWarned()).toBe(false);

  // From here on the copied address begins with 0x1390 instead of 0x5290.
  clipboard.replaces = (text) => text.replace('52', '13');
  // Where the app may not look, it can't tell.
  permissions.query = async () => ({ state: 'prompt' });
  copy();
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(isWarned()).toBe(false);

  permissions.query = async () => ({ state: 'granted' });
  copy();
  await waitFor(() => expect(isWarned()).toBe(true));
});

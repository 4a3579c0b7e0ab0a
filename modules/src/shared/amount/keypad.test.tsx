/*
 * Tests the amount field, the preset shares and the on-screen keypad as one unit, through a small
 * host component that holds the amount. The host keeps it in entry form and shows it in display
 * form; a key, a share or typed text each computes the next amount with a function of `entry`, and
 * the field is then read back from the page. The last two tests render the keypad without the host
 * and count which presses reach its callbacks.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { AmountFieldV2 } from './AmountFieldV2';
import { deleteLast, pressKey, readTyped, shareOf } from './entry';
import { toShown } from './entryForm';
import { OnScreenKeyboardV2 } from './OnScreenKeyboardV2';
import { PresetPercentagesButtons } from './PresetPercentagesButtons';

function Entry({ decimals = 8 }: { decimals?: number }) {
  const [amount, setAmount] = useState('0');
  return (
    <>
      <AmountFieldV2
        wallet={{ currencySymbol: 'BTC' }}
        value={toShown(amount, decimals)}
        onChange={(typed) => setAmount(readTyped(amount, typed, decimals))}
      />
      <PresetPercentagesButtons onSelect={(fraction) => setAmount(shareOf('4000.1', fraction, decimals))} />
      <OnScreenKeyboardV2
        keyboardType="decimal"
        onPress={(key) => setAmount(pressKey(amount, key, decimals))}
        onBackpress={() => setAmount(deleteLast(amount, decimals))}
      />
    </>
  );
}

const press = (...ids: string[]) => {
  for (const id of ids) fireEvent.click(screen.getByTestId(id));
};
const field = () => screen.getByLabelText<HTMLInputElement>('BTC');

test('an amount is typed, set to a share, corrected and pasted in one field', () => {
  render(<Entry />);
  press('pin_1', 'pin_2', 'pin_3', 'pin_4', 'pin_,', 'pin_5');
  expect(field().value).toBe('1.234,5');
  // The two deletions take the 5 and then the comma, which counts as a character of its own, so
  // the 0 lands behind 1234 and the groups move.
  press('pin_←', 'pin_←', 'pin_0');
  expect(field().value).toBe('12.340');
  // 75% of 4000.1 is 3000.075, which replaces the amount that was typed before.
  press('btn-75%');
  expect(field().value).toBe('3.000,075');
  fireEvent.change(field(), { target: { value: 'Rp 1.250.000,5' } });
  expect(field().value).toBe('1.250.000,5');
});

test('a digit typed in the middle leaves the caret there', async () => {
  render(<Entry />);
  press('pin_1', 'pin_2', 'pin_3', 'pin_4');
  // An 8 was typed behind "1.2" of "1.234". Two digits, "34", follow the caret, and they still do
  // at offset 4 of "12.834".
  fireEvent.change(field(), { target: { value: '1.2834', selectionStart: 4, selectionEnd: 4 } });
  expect(field().value).toBe('12.834');
  // `keepCaret` sets the caret in a microtask, so the test has to yield once before it reads the
  // selection.
  await Promise.resolve();
  expect([field().selectionStart, field().selectionEnd]).toEqual([4, 4]);
});

test('keys rest while the keypad is disabled, but the unlock by finger does not', () => {
  // One mock serves the digits and the delete key, so a single check covers both.
  const onPress = jest.fn();
  const onBiometricAuth = jest.fn();
  const keypad = (isDisabled: boolean) => (
    <OnScreenKeyboardV2
      keyboardType="biometric"
      isBiometricEnabled
      isDisabled={isDisabled}
      onPress={onPress}
      onBackpress={onPress}
      onBiometricAuth={onBiometricAuth}
    />
  );
  const { rerender } = render(keypad(false));
  // The keypad is mounted enabled first, so the change of the prop itself has to take effect.
  rerender(keypad(true));
  press('pin_1', 'pin_←');
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.click(screen.getByLabelText('Fingerprint'));
  expect(onBiometricAuth).toHaveBeenCalledTimes(1);
});

test('a computer types the same keys, unless it types into a field or over an open popup', () => {
  const onPress = jest.fn();
  const onBackpress = jest.fn();
  const page = (isClosing: boolean) => (
    <>
      <OnScreenKeyboardV2 keyboardType="decimal" onPress={onPress} onBackpress={onBackpress} />
      <input />
      <dialog aria-modal="true" open>
        <div inert={isClosing}>
          <button type="button" aria-label="OK" />
        </div>
      </dialog>
    </>
  );
  const { rerender } = render(page(false));
  const type = (...keys: string[]) => {
    // Keys go to whatever has the focus, which is the body until an element is focused.
    for (const key of keys) fireEvent.keyDown(document.activeElement!, { key });
  };
  type('7', '.', 'x', 'Enter', 'Backspace');
  // The point arrives as the comma of the keypad, "x" and Enter bring nothing, and Backspace has
  // its own callback.
  expect([onPress.mock.calls.flat(), onBackpress.mock.calls.length]).toEqual([['7', ','], 1]);
  for (const role of ['textbox', 'button']) {
    // The last textbox is the plain input and the last button is the one in the popup; an 8 typed
    // in either leaves the count at 2.
    screen.getAllByRole(role).at(-1)!.focus();
    type('8');
  }
  expect(onPress).toHaveBeenCalledTimes(2);
  // The popup is still in the page but its content is inert, so the same key counts again.
  rerender(page(true));
  type('8');
  expect(onPress).toHaveBeenCalledTimes(3);
});

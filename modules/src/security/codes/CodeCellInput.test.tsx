/*
 * Drives the code field through its one text input, as a keyboard or the clipboard would, and
 * looks at what the customer reads and how often the callbacks run. A small wrapper keeps the
 * entry, because the component leaves that to its parent. The cases cover the lock during a check,
 * the message for each kind of failure, the clearing of old errors and the pause between pastes.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { AxiosError } from 'axios';
import i18n from 'packages/i18n';
import { lightTheme, TesselUIThemeProvider } from 'packages/tessel-ui';
import { type ComponentProps, useState } from 'react';
import { CodeCellInput } from './CodeCellInput';

/**
 * The value and onChange given here come after the spread props and so win over any that a test
 * passes.
 */
function Field(props: ComponentProps<typeof CodeCellInput>) {
  const [value, setValue] = useState('');
  return (
    <TesselUIThemeProvider theme={lightTheme}>
      <CodeCellInput {...props} value={value} onChange={setValue} />
    </TesselUIThemeProvider>
  );
}

const field = () => screen.getByTestId<HTMLInputElement>('pin_input');
/**
 * Replaces the whole text at once, so each call stands for the full entry and not for one more
 * digit.
 */
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });

// The tests look for English texts such as 'Paste'.
beforeAll(() => i18n.changeLanguage('en'));

test('a complete entry is checked once, and the next one not before that is done', async () => {
  // Each call of validatePin puts its own resolve function here, so answer settles the check that
  // was started last.
  let answer = (_isRight: boolean) => {};
  const validatePin = jest.fn(() => new Promise<boolean>((resolve) => (answer = resolve)));
  const onDone = jest.fn();
  render(<Field validatePin={validatePin} onDone={onDone} errorText="Wrong" />);
  type('12345');
  expect(validatePin).not.toHaveBeenCalled();
  type('123456');
  // A complete entry is emptied before its check has an answer.
  expect(field().value).toBe('');
  // Typed while the first check is still open, so it is dropped and not kept for later.
  type('654321');
  expect(validatePin.mock.calls).toEqual([['123456']]);

  answer(false);
  // The message comes only after the row has been shaken, by which time the lock is off and the
  // next entry counts.
  await screen.findByText('Wrong');
  type('654321');
  answer(true);
  await waitFor(() => expect(onDone).toHaveBeenCalledWith('654321'));
  // Gone since the second entry was typed, as a non-empty entry clears the error.
  expect(screen.queryByText('Wrong')).toBeNull();
});

test.each<[string, Partial<ComponentProps<typeof CodeCellInput>>, string]>([
  ['another code than the expected one', { pin: '654321' }, 'PIN not match'],
  [
    'a check that breaks down',
    { validatePin: () => Promise.reject(new Error('offline')), errorText: 'Wrong' },
    'Wrong',
  ],
  [
    'a connection that breaks while the code is checked',
    { validatePin: () => Promise.reject(new AxiosError('Network Error')), errorText: 'Wrong' },
    "We couldn't reach Dovra. Check your connection, then try again.",
  ],
  [
    'a refusal of what follows the right code',
    { onDone: () => Promise.reject({ response: { data: { message: 'This order has expired' } } }) },
    'This order has expired',
  ],
])('%s is told', async (_case, props, message) => {
  render(<Field {...props} />);
  type('123456');
  await screen.findByText(message);
});

test('what was wrong with one code does not stand beside the next, and letters are none', async () => {
  render(<Field pin="654321" errorText="Wrong" />);
  type('123456');
  await screen.findByText('Wrong');
  // Of '1a2 b' only '12' is left: too short to be checked, but enough to take the old message
  // away.
  type('1a2 b');
  expect(field().value).toBe('12');
  expect(screen.queryByText('Wrong')).toBeNull();
});

test('a pasted code completes the entry, blanks or not, and one press pastes once', async () => {
  const validatePin = jest.fn(() => true);
  const readText = jest.fn(async () => '123 456');
  Object.defineProperty(navigator, 'clipboard', { configurable: true, value: { readText } });
  render(<Field validatePin={validatePin} withPaste />);
  fireEvent.click(screen.getByText('Paste'));
  // Falls within the two seconds after the first press, so the clipboard is not read again.
  fireEvent.click(screen.getByText('Paste'));
  // '123 456' loses its blank, has six digits and is checked like a typed code.
  await waitFor(() => expect(validatePin).toHaveBeenCalledWith('123456'));
  expect(readText).toHaveBeenCalledTimes(1);
});

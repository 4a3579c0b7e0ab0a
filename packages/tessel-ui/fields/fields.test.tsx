/*
 * Checks the form field and the search bar through what a person would see or press. Focus, blur
 * and clicks are fired at the rendered elements, and the tests then look at border colours, texts,
 * roles and recorded calls. Both components get their values from the test, which plays the part
 * of the owner.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { SearchBar, TextInput } from '..';

test('an error waits until the typing is done', () => {
  render(<TextInput testID="name" state="error" errorMessage="Too short" />);
  const field = screen.getByTestId('name');
  const border = () => (field.parentElement as HTMLElement).style.borderTopColor;
  // The colour at the start serves as the measure, so the test holds whatever red the theme uses.
  const red = border();
  expect(screen.getByText('Too short')).toBeTruthy();
  fireEvent.focus(field);
  expect(screen.queryByText('Too short')).toBeNull();
  expect(border()).not.toBe(red);
  fireEvent.blur(field);
  expect(screen.getByText('Too short')).toBeTruthy();
  expect(border()).toBe(red);
});

test('a field that is switched off cannot be edited', () => {
  render(<TextInput testID="name" editable={false} value="Ayu" />);
  expect(screen.getByTestId<HTMLInputElement>('name').readOnly).toBe(true);
});

test('the clear button is there while there is something to clear', () => {
  const clear = jest.fn();
  const { rerender } = render(<TextInput testID="name" variant="clear" value="" onClearPress={clear} />);
  expect(screen.queryByTestId('name-clear')).toBeNull();
  rerender(<TextInput testID="name" variant="clear" value="a" onClearPress={clear} />);
  fireEvent.click(screen.getByTestId('name-clear'));
  expect(clear).toHaveBeenCalledTimes(1);
});

test('a press anywhere on a dropdown opens it, and the keyboard stays away', () => {
  const open = jest.fn();
  render(<TextInput testID="bank" variant="dropdown" title="Bank" value="BCA" onDropdownPress={open} />);
  fireEvent.click(screen.getByRole('button', { name: 'Bank, BCA' }));
  expect(open).toHaveBeenCalledTimes(1);
  // The inner field is still drawn but hidden from accessibility, and a query by role passes over
  // hidden elements.
  expect(screen.queryByRole('textbox')).toBeNull();
});

test('clearing a search empties the text first and then tells its caller', () => {
  // Both callbacks write to one list, since separate mocks would show that each was called but not
  // in which order.
  const calls: string[] = [];
  render(
    <SearchBar value="btc" onChangeText={(text) => calls.push(`text "${text}"`)} onClear={() => calls.push('clear')} />,
  );
  fireEvent.click(screen.getByTestId('btn-clear'));
  expect(calls).toEqual(['text ""', 'clear']);
});

/*
 * Exercises checkboxes and radio buttons through their roles and `aria-checked`. The components
 * are controlled, and no test feeds a change back, so the marks keep their first state while the
 * mocks record what was asked for.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Checkbox, CheckboxState, RadioButton, RadioButtonState, Text } from '..';

const { CHECKED, OFF } = CheckboxState;
const isChecked = (element: HTMLElement) => element.getAttribute('aria-checked') === 'true';

test('a checkbox asks for the other state and waits for its caller', () => {
  const change = jest.fn();
  render(<Checkbox onChange={change} />);
  const box = screen.getByRole('checkbox');
  fireEvent.click(box);
  fireEvent.keyDown(box, { key: ' ' });
  // Both calls ask for CHECKED because the caller never passed the first one back; a box that kept
  // its own state would have asked for OFF the second time.
  expect(change.mock.calls).toEqual([[CHECKED], [CHECKED]]);
  expect(isChecked(box)).toBe(false);
});

test('a press of the caller’s own takes the place of the change', () => {
  const change = jest.fn();
  const press = jest.fn();
  render(<Checkbox onChange={change} onPress={press} />);
  fireEvent.click(screen.getByRole('checkbox'));
  expect([change, press].map((run) => run.mock.calls.length)).toEqual([0, 1]);
});

test('each item of a group reports itself once', () => {
  const change = jest.fn();
  render(
    <Checkbox.Group value={{ news: CHECKED }} onValueChange={change}>
      <Checkbox.Item value="news">
        <Text>News</Text>
      </Checkbox.Item>
      <Checkbox.Item value="price" buttonPosition="leading">
        <Text>Prices</Text>
      </Checkbox.Item>
    </Checkbox.Group>,
  );
  const items = screen.getAllByRole('checkbox');
  expect(items.map(isChecked)).toEqual([true, false]);
  for (const item of items) fireEvent.click(item);
  // 'news' is checked in the group's value and so asks for OFF. 'price' has no entry there, which
  // counts as off.
  expect(change.mock.calls).toEqual([
    ['news', OFF],
    ['price', CHECKED],
  ]);
});

test('one radio button of a group is chosen, unless an item says otherwise', () => {
  const change = jest.fn();
  render(
    <RadioButton.Group value={2025} onValueChange={change}>
      <RadioButton.Item value={2024}>
        <Text>2024</Text>
      </RadioButton.Item>
      <RadioButton.Item value={2025}>
        <Text>2025</Text>
      </RadioButton.Item>
      <RadioButton.Item value={2026} status={RadioButtonState.CHECKED}>
        <Text>2026</Text>
      </RadioButton.Item>
    </RadioButton.Group>,
  );
  // The group's value picks 2025, and 2026 is checked by its own `status`, so two marks show at
  // once.
  expect(screen.getAllByRole('radio').map(isChecked)).toEqual([false, true, true]);
  fireEvent.click(screen.getByText('2024'));
  expect(change.mock.calls).toEqual([[2024]]);
});

test('the arrow keys go round a group of choices', () => {
  const choose = jest.fn();
  render(
    <RadioButton.Group value="id" onValueChange={choose}>
      {['id', 'en', 'jv'].map((language) => (
        <RadioButton.Item key={language} value={language} disabled={language === 'en'}>
          <Text>{language}</Text>
        </RadioButton.Item>
      ))}
    </RadioButton.Group>,
  );
  // The gap passes over 'en', which is disabled and must be skipped by the arrow keys.
  const [first, , last] = screen.getAllByRole('radio');
  fireEvent.keyDown(first!, { key: 'ArrowDown' });
  expect(document.activeElement).toBe(last);
  fireEvent.keyDown(last!, { key: 'ArrowRight' });
  fireEvent.keyDown(first!, { key: 'ArrowUp' });
  // Down from 'id' skips to 'jv', right from 'jv' wraps to 'id', and up from 'id' wraps to 'jv'.
  // 'id' is reported although the group's value is still 'id'.
  expect(choose.mock.calls).toEqual([['jv'], ['id'], ['jv']]);
});

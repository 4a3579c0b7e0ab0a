/*
 * Renders the controls in a DOM and checks how they answer mouse, keyboard and double presses, and
 * what roles and names they show. Events are fired one by one, so a test sends just the part of a
 * press that it is about. Looks are compared through the markup or an inline style, both read
 * straight after the event.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { createTestProps } from 'packages/utils/testProps';
import { Box, Button, Cell, IconButton, Pills, Pressable, Text, TouchableHighlight, TouchableOpacity } from '..';

/**
 * `buttons: 1` says that the primary button is held, as in a real press.
 */
const down = (element: HTMLElement) => fireEvent.mouseDown(element, { buttons: 1 });

test.each([
  [
    'a text',
    <TouchableOpacity key="" testID="press" onPress={() => {}}>
      <Text>Go</Text>
    </TouchableOpacity>,
  ],
  [
    'a button',
    <Button key="" testID="press" onPress={() => {}}>
      Go
    </Button>,
  ],
  ['a row', <Cell key="" testIDProps={{ cell: 'press' }} title="Go" onPress={() => {}} />],
  [
    'a chip',
    <Pills key="" testID="press" onPress={() => {}}>
      Go
    </Pills>,
  ],
])('%s answers the finger before it leaves', (_what, control) => {
  render(control);
  const surface = screen.getByTestId('press');
  // No time passes between the two readings, so a pressed look that waits for a delay would leave
  // the markup unchanged and fail here.
  const before = surface.outerHTML;
  down(surface);
  expect(surface.outerHTML).not.toBe(before);
});

// `Pressable` turns on no effect, so `TouchableBase` neither fades nor draws a `Feedback`, and the
// markup has to stay the same to the letter.
test('a surface that draws its own pressed look is left alone', () => {
  render(<Pressable testID="press" onPress={() => {}} />);
  const before = screen.getByTestId('press').outerHTML;
  down(screen.getByTestId('press'));
  expect(screen.getByTestId('press').outerHTML).toBe(before);
});

test('neither a disabled control nor a busy one takes a press', () => {
  // One mock stands for all four handlers, so a single check covers them. It is not reset between
  // the halves, as its count has to stay at zero throughout.
  const run = jest.fn();
  const handlers = { onPress: run, onPressIn: run, onPressOut: run, onLongPress: run };
  const { rerender } = render(
    <Button {...handlers} disabled>
      Pay
    </Button>,
  );
  // Looks the button up anew on each call, then sends the whole sequence, because pressing in and
  // out follows the mouse while `onPress` follows the click.
  const press = () => {
    const button = screen.getByRole('button');
    down(button);
    fireEvent.mouseUp(button);
    fireEvent.click(button);
  };
  press();
  expect(run).not.toHaveBeenCalled();
  rerender(
    <Button onPress={run} loading>
      Pay
    </Button>,
  );
  press();
  expect(run).not.toHaveBeenCalled();
});

test('what stands on a control names it, or its label, and never the name that tests know', () => {
  render(
    <>
      <Button testID="btn-save">Save</Button>
      <Button testID="btn-send" onPress={() => {}}>
        Send
      </Button>
      <IconButton testID="btn-share" accessibilityLabel="Share" onPress={() => {}}>
        <Box />
      </IconButton>
      <TouchableHighlight {...createTestProps('btn-faq')} onPress={() => {}}>
        <Text>Help</Text>
      </TouchableHighlight>
    </>,
  );
  // Takes the label first and the text second. "Share" holds an empty box and can be named by its
  // label only; a test id that leaked into a label would show up in place of the text.
  const names = screen.getAllByRole('button').map((button) => button.getAttribute('aria-label') ?? button.textContent);
  expect(names).toEqual(['Save', 'Send', 'Share', 'Help']);
});

test('a button in a row takes its own press', () => {
  const onRow = jest.fn();
  const onRemove = jest.fn();
  render(
    <Cell
      title="Bitcoin"
      onPress={onRow}
      decoration={{ variant: 'edit-remove', onPress: onRemove }}
      testIDProps={{ decoration: 'btn-remove' }}
    />,
  );
  fireEvent.click(screen.getByRole('button', { name: 'Remove Bitcoin' }));
  // The calls are counted as row, then button: a click that also reached the row would give [1,
  // 1].
  expect([onRow, onRemove].map((run) => run.mock.calls.length)).toEqual([0, 1]);
});

test('a link answers the enter key once', () => {
  const open = jest.fn();
  render(
    <Text>
      I accept the <Text onPress={open}>terms</Text>
    </Text>,
  );
  const link = screen.getByRole('link', { name: 'terms' });
  expect(link.tabIndex).toBe(0);
  // Both halves of the key stroke are sent, so a link that answered each of them would be opened
  // twice.
  fireEvent.keyDown(link, { key: 'Enter' });
  fireEvent.keyUp(link, { key: 'Enter' });
  expect(open).toHaveBeenCalledTimes(1);
});

test('a tab answers enter and space, as a button does', () => {
  const onPress = jest.fn();
  render(
    <Pressable accessibilityRole="tab" onPress={onPress}>
      <Text>Limit</Text>
    </Pressable>,
  );
  const tab = screen.getByRole('tab');
  // Enter is answered by `usePressEvents`, since `keyPress` lets a tab answer the space bar only.
  // Two calls in all mean that neither key is answered twice.
  for (const key of ['Enter', ' ']) {
    fireEvent.keyDown(tab, { key });
    fireEvent.keyUp(tab, { key });
  }
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the keyboard does not get past a button to what it holds', () => {
  render(
    <TouchableOpacity onPress={() => {}}>
      <Cell title="Bank accounts" onPress={() => {}} testIDProps={{ cell: 'row' }} />
    </TouchableOpacity>,
  );
  // `getByRole` throws if it finds two, so this also demands that the row inside gives up its
  // button role. It stays in the page, but with a `tabIndex` of -1.
  expect(screen.getByRole('button').tabIndex).toBe(0);
  expect(screen.getByTestId('row').tabIndex).toBe(-1);
});

test('a double press does not confirm what its first half has opened', () => {
  const pay = jest.fn();
  // The differing keys make React mount a new control instead of reusing the old one, so `isStray`
  // sees another id.
  const confirmation = (
    <Button key="confirm" onPress={pay}>
      Confirm
    </Button>
  );
  const { rerender } = render(
    <Button key="continue" onPress={() => rerender(confirmation)}>
      Continue
    </Button>,
  );
  // `detail` is the browser's click count. The 2 lands on "Confirm" right after "Continue" and is
  // dropped as stray. The next 1 is let through, because the dropped press was already recorded
  // under the same control.
  const press = (detail: number) => fireEvent.click(screen.getByRole('button'), { detail });
  press(1);
  press(2);
  expect(pay).not.toHaveBeenCalled();
  press(1);
  expect(pay).toHaveBeenCalledTimes(1);
});

test('a highlight leaves with the finger', () => {
  render(
    <TouchableHighlight testID="row" onPress={() => {}} color="#ff0000">
      <Text>Row</Text>
    </TouchableHighlight>,
  );
  const row = screen.getByTestId('row');
  // The DOM writes `#ff0000` as `rgb(255, 0, 0)`, so the tint is searched for in that form.
  const tint = () => row.querySelector<HTMLElement>('[style*="rgb(255, 0, 0)"]')?.style.opacity;
  expect(tint()).toBeUndefined();
  down(row);
  expect(tint()).toBe('1');
  fireEvent.mouseUp(row);
  // The layer is missing before the first press, but stays afterwards at opacity 0 so that it can
  // fade out.
  expect(tint()).toBe('0');
});

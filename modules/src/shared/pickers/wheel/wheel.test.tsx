/*
 * Checks the wheel's arithmetic by itself, and then the whole wheel as a browser shows it. An
 * owner component keeps the chosen hour and may refuse one, while a mock records what the wheel
 * tells it. Since the test page doesn't scroll, the tests set the offset and send the event for
 * its end themselves.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'packages/tessel-ui';
import { useState } from 'react';
import { curveOf, positionAt } from './geometry';
import { WheelPicker } from './WheelPicker';

// At 60 the wheel is 20 points past row 1, which is not more than half of 40, so row 1 stays; at
// 61 row 2 wins.
test.each([
  [0, 0],
  [20, 0],
  // Parts of a point don't count.
  [20.9, 0],
  [21, 1],
  [60, 1],
  [61, 2],
  // Pulled beyond an end.
  [-35, 0],
  [500, 3],
])('four rows of 40 points that rest at %d show option %i', (offset, position) => {
  expect(positionAt(offset, 40, 4)).toBe(position);
});

test('rows make room for those that turn away', () => {
  const tilt = (distance: number) => 1 - 0.5 ** distance;
  const shifts = (height: number) =>
    curveOf(height, 2, { opacity: () => 1, scale: () => 1, tilt }).shift.map((shift) => Math.round(shift * 100) / 100);
  // The first neighbour tilts by 0.5 radians and loses 40 * (1 - cos 0.5) = 4.90 points, so it
  // moves by half of that, 2.45. The second adds the full 4.90 to half of its own loss of 10.73,
  // which makes 10.26.
  expect(shifts(40)).toEqual([22.81, 10.26, 2.45, 0, -2.45, -10.26, -22.81]);
  expect(shifts(32)).toEqual([18.25, 8.21, 1.96, 0, -1.96, -8.21, -18.25]);
});

const hours = ['08 00', '09 00', '10 00', '11 00'];
const told = jest.fn();

/** Takes every hour but the last. */
function Alarm({ earliest = 1 }) {
  const [hour, setHour] = useState(earliest);
  const choose = (next: number) => {
    // Recorded before the owner decides, so a refused choice is seen as well.
    told(next);
    if (next < 3) setHour(next);
  };
  return (
    <>
      <WheelPicker label="hour" options={hours} selectedIndex={hour} onChange={choose} />
      <Text onPress={() => setHour(0)}>reset</Text>
    </>
  );
}

const wheel = () => screen.getByLabelText('hour');
const chosen = () => screen.getByRole('option', { selected: true }).textContent;
/** As a finger leaves it. */
const turnTo = (offset: number) => {
  wheel().scrollTop = offset;
  fireEvent(wheel(), new Event('scrollend'));
};

describe('a wheel', () => {
  beforeEach(() => {
    told.mockClear();
    // The page of the tests can't scroll by itself.
    Element.prototype.scroll = function scroll(this: Element, to?: ScrollToOptions | number) {
      // Jumps at once even when a glide is asked for, so offsets can be read without waiting.
      if (typeof to === 'object') this.scrollTop = to.top!;
    } as typeof Element.prototype.scroll;
    render(<Alarm />);
  });

  test('opens at the choice, and tells of another one only at rest', () => {
    expect([wheel().scrollTop, chosen()]).toEqual([40, '09 00']);
    // Only 19 points past row 1, so the choice stays and nobody is told.
    turnTo(59);
    expect(told).not.toHaveBeenCalled();
    turnTo(81);
    expect(told.mock.calls).toEqual([[2]]);
    expect(chosen()).toBe('10 00');
  });

  test('goes where its owner says, without a word, and back when the owner refuses', () => {
    fireEvent.click(screen.getByText('reset'));
    turnTo(wheel().scrollTop);
    expect([wheel().scrollTop, told.mock.calls.length]).toEqual([0, 0]);
    // Row 3 is refused and the selected index stays 0, yet the wheel must still scroll back from
    // 120.
    turnTo(120);
    expect([wheel().scrollTop, chosen(), told.mock.calls]).toEqual([0, '08 00', [[3]]]);
  });

  test('turns by keys, as far as there are options', () => {
    // Starts from index 1. The last ArrowUp would lead to -1, is held at 0 and so tells nothing.
    for (const key of ['ArrowDown', 'ArrowUp', 'ArrowUp', 'ArrowUp']) fireEvent.keyDown(wheel(), { key });
    expect(told.mock.calls).toEqual([[2], [1], [0]]);
    expect(wheel().getAttribute('aria-activedescendant')).toBe(screen.getByText('08 00').closest('[id]')!.id);
  });
});

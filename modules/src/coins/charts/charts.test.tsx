/*
 * Checks that dragging across a chart draws it no second time, that data without any spread puts
 * no broken numbers into the markup, that labels follow new data, and where a point is placed. The
 * drag test counts reads of one shared point and calls the handler that Host hands out at each
 * render.
 */
import { act, render, screen } from '@testing-library/react';
import type { CandlePoint } from 'modules/shared/charts/ChartPoint';
import { PointView } from 'modules/shared/charts/PointView';
import { useSelectedPoint } from 'modules/shared/charts/useSelectedPoint';
import { CandleChart } from './CandleChart';
import { ChartLineV3 } from './ChartLineV3';

/**
 * The place in the list serves as date. High and low lie 1 off the value, so they can't pass for
 * the marker: for 6 it says Rp 6, while high is 7.
 */
const pointsOf = (values: number[]): CandlePoint[] =>
  values.map((y, date) => ({ date, y, open: y, high: y + 1, low: y - 1, close: y, marker: `Rp ${y}` }));
const wave = pointsOf(Array.from({ length: 500 }, (_, index) => 100 + Math.round(50 * Math.sin(index / 20))));

/** Tells how often a chart is drawn, since each drawing reads it. */
let drawings = 0;
/**
 * Only the first point counts. It goes into the list as the object it is, since spreading it once
 * more would run the getters and leave plain numbers.
 */
const counted = [
  {
    ...wave[0]!,
    get y() {
      drawings += 1;
      return 100;
    },
    get open() {
      drawings += 1;
      return 100;
    },
  },
  ...wave.slice(1),
];
let read = (_index: number) => {};

function Host({ isCandles }: { isCandles: boolean }) {
  const { index, handlers } = useSelectedPoint(100);
  read = handlers.onDrag;
  return (
    <>
      {index}
      {isCandles ? (
        <CandleChart data={counted} {...handlers} />
      ) : (
        <ChartLineV3 data={counted} color="#C2640F" height={200} {...handlers} />
      )}
    </>
  );
}

test.each([
  ['line', false],
  ['candles', true],
])('a finger across 500 points draws the %s 0 times', (_form, isCandles) => {
  jest.useFakeTimers();
  drawings = 0;
  const { container } = render(<Host isCandles={isCandles} />);
  act(() => jest.advanceTimersByTime(1000));
  // Without this, the 0 further down would also hold for a chart that never reads the counted
  // point.
  expect(drawings).toBeGreaterThan(0);
  drawings = 0;
  for (let index = 0; index < 500; index += 1) {
    act(() => {
      read(index);
      jest.advanceTimersByTime(16);
    });
  }
  act(() => jest.advanceTimersByTime(200));
  expect(container.textContent).toContain('499');
  expect(drawings).toBe(0);
  jest.useRealTimers();
});

test.each([
  ['nothing', []],
  ['a single point', [5]],
  ['a coin that has not moved', [5, 5, 5]],
  ['a value of nothing', [0, 0]],
])('%s leaves no broken drawing', (_what, values) => {
  const data = pointsOf(values);
  const { container } = render(
    <>
      <ChartLineV3 data={data} color="" height={200} />
      <CandleChart data={data} />
    </>,
  );
  expect(container.innerHTML).not.toMatch(/NaN|Infinity/);
});

test('a new period replaces the labels of the last one', () => {
  const chart = (values: number[]) => (
    <ChartLineV3
      data={pointsOf(values)}
      color="#C2640F"
      height={200}
      testIDLabelMax="highest"
      testIDLabelMin="lowest"
    />
  );
  const { rerender } = render(chart([1, 2, 3]));
  rerender(chart([4, 5, 6]));
  expect(['highest', 'lowest'].map((id) => screen.getByTestId(id).textContent)).toEqual(['Rp 6', 'Rp 4']);
});

test('what is set onto a point stands there, and 12 above the edge of a level line', () => {
  const place = (sizeH: number) => {
    const { container } = render(
      <PointView chartWidth={100} chartHeight={50} sizeW={4} sizeH={sizeH} valueW={1} valueH={5}>
        {null}
      </PointView>,
    );
    const { left, top } = (container.firstChild as HTMLElement).style;
    return [left, top];
  };
  // Left is 1 / 4 of 100 both times. A value of 5 out of 10 lies halfway up 50, at 25; a height of
  // 0 leaves nothing to divide by, and 50 - 12 gives 38.
  expect([place(10), place(0)]).toEqual([
    ['25px', '25px'],
    ['25px', '38px'],
  ]);
});

/*
 * Runs both kinds of picker in one small form, which keeps the choices as a real owner would. The
 * tests press, search and advance fake time, then read the result from the accessible name, where
 * the field puts its label and its value. Calls of getBy that stand alone are checks too, as they
 * throw when nothing matches.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { BottomSheetService, BottomSheetServiceComponent } from 'packages/tessel-ui';
import { createRef, useState } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomSheetInput, SearchListInput } from './inputs';
import { startsWord } from './startsWord';

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const statuses = [{ name: 'Single' }, { name: 'Married' }];
/**
 * 'Banjar' has 'ja' only inside the word, so a search for it must leave this one out.
 */
const provinces = ['Jawa Barat', 'Kota Jakarta', 'Banjar'];
const moveOn = jest.fn();
const next = createRef<{ focus: () => void }>();

function Form() {
  const [status, setStatus] = useState<{ name: string }>();
  const [province, setProvince] = useState<string>();
  return (
    <SafeAreaProvider initialMetrics={metrics}>
      <BottomSheetInput
        label="status"
        data={statuses}
        value={status}
        onChange={setStatus}
        onSubmitEditing={moveOn}
        testID="status"
      />
      <SearchListInput
        label="province"
        data={provinces}
        value={province}
        onChange={setProvince}
        inputRef={next}
        isV2
        testID="province"
      />
      <SearchListInput label="city" data={provinces} onChange={setProvince} disabled testID="city" />
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </SafeAreaProvider>
  );
}

/**
 * The async form also lets promises settle between timers, and act applies the state updates that
 * follow.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const press = (element: HTMLElement) => act(async () => void fireEvent.click(element));

const start = () => {
  jest.useFakeTimers();
  render(<Form />);
};
// Fake timers would otherwise leak into the tests that come after.
afterEach(() => jest.useRealTimers());

test('a choice in the sheet counts at once, and the form moves on a little later', async () => {
  start();
  await press(screen.getByTestId('status'));
  await pass(100);
  await press(screen.getByText('Married'));
  screen.getByLabelText('status, Married');
  // One millisecond short of the 500 after which the form moves on; the next step completes them.
  await pass(499);
  expect(moveOn).not.toHaveBeenCalled();
  await pass(1);
  expect(moveOn).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Single')).toBeNull();
});

test('a focus that the form moves here opens the list, and a choice counts when the list has gone', async () => {
  start();
  // Goes through the handle that the field exposes as inputRef, without a press.
  await act(async () => next.current?.focus());
  await pass(300);
  fireEvent.change(screen.getByTestId('input-search-asset'), { target: { value: 'ja' } });
  screen.getByText('2 result found');
  expect(screen.queryByText('Banjar')).toBeNull();
  await press(screen.getByText('Kota Jakarta'));
  // A text must match the whole name, so this proves that no choice has been added to the label
  // yet.
  screen.getByLabelText('province');
  await pass(1000);
  screen.getByLabelText('province, Kota Jakarta');
  expect(screen.queryByText('2 result found')).toBeNull();
});

test('a disabled picker opens nothing', async () => {
  start();
  await press(screen.getByTestId('city'));
  // As long as the test above waits for its list, so that a late opening would show.
  await pass(300);
  expect(screen.queryByText('Banjar')).toBeNull();
});

// A word boundary needs a letter, digit or underscore on exactly one side: there is one between
// 'a' and '(' in 'Papua(Barat)', but none between the space and '(' in '+62 (Indonesia)'.
test.each([
  ['+62 (Indonesia)', '(ind', false],
  ['Papua(Barat)', '(ba', true],
  ['Jawa Barat', 'BAR', true],
  ['Jawa Barat', 'a.a', false],
  ['Jawa Barat', '', true],
])('%s is found by %j: %s', (text, search, isFound) => {
  expect(startsWord(text, search)).toBe(isFound);
});

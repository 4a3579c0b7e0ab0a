/*
 * Checks with fake timers how long popups stay, going through `ProPopupService` as other code
 * does.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { ProPopupService } from './ProPopupService';
import ProPopupServiceComponent from './ProPopupServiceComponent';

/**
 * `act` lets React run the effect that sets the next timer before the test goes on.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const isShown = (text: string) => screen.queryByText(text) !== null;

beforeEach(() => {
  jest.useFakeTimers();
  render(<ProPopupServiceComponent />);
});
afterEach(() => jest.useRealTimers());

test('a message goes by itself, and one that came meanwhile stays its whole time', async () => {
  act(() => ProPopupService.show({ text: 'Order placed', iconType: 'check' }));
  await pass(3000);
  // The first one fades away by now.
  await pass(700);
  // Comes at 3700 ms, 50 before the first would be removed at 3750, and gets its own 3000 from
  // here.
  act(() => ProPopupService.show({ text: 'Order canceled' }));
  await pass(2900);
  expect([isShown('Order placed'), isShown('Order canceled')]).toEqual([false, true]);
  // Fading starts only now, and its timer is set after this step, so the last 750 ms need a step
  // of their own.
  await pass(100);
  await pass(750);
  expect(isShown('Order canceled')).toBe(false);
});

test('one without an end stays until it is pressed', async () => {
  act(() => ProPopupService.show({ text: 'Your balance is too low', iconType: 'warning', duration: 0 }));
  await pass(60_000);
  fireEvent.click(screen.getByText('Your balance is too low'));
  await pass(750);
  expect(isShown('Your balance is too low')).toBe(false);
});

test('without a host nothing happens', () => {
  // The component from `beforeEach` is still rendered; this only takes it out of the service.
  ProPopupService.setProPopup(null);
  expect(ProPopupService.show({ text: 'Nobody hears this' })).toBeNull();
});

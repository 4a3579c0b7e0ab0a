/*
 * Runs snackbars through the service, the host component and withSnackbar, and checks how they
 * keep clear of controls and sheets. Time is faked: tests that depend on it move the clock with
 * pass and then look at what is on screen. Screen height and element places are set by hand where
 * a test needs them, because the test DOM lays nothing out.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Button, SnackbarService, SnackbarServiceComponent, useSnackbar, withSnackbar } from '..';
import { lightTheme } from '../theme/theme';
import { useSheetBelowMessages } from './controlsInView';

/**
 * Moving the clock inside act lets React apply what the timers set before the next line looks; the
 * async form also lets promises settle between timers.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const host = <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />;

test('a message that comes before its host waits for it, and goes by itself', async () => {
  // No host is registered yet: the message has to be kept until the render below hands one over
  // through setSnackbar.
  SnackbarService.show({ description: 'Hello', duration: 2000 });
  render(host);
  expect(screen.getByText('Hello')).toBeTruthy();
  await pass(1900);
  expect(screen.getByText('Hello')).toBeTruthy();
  // 1900 + 200 is past the 2000 ms. The second step leaves time for the bar to go, counted after
  // React has rendered the end of the message.
  await pass(200);
  await pass(300);
  expect(screen.queryByText('Hello')).toBeNull();
});

test('the action runs and dismisses, and a new message stays its whole time', async () => {
  render(host);
  const undo = jest.fn();
  act(() => SnackbarService.show({ description: 'Deleted', actionText: 'Undo', onActionClick: undo }));
  await pass(3900);
  act(() => SnackbarService.show({ description: 'Deleted again', actionText: 'Undo', onActionClick: undo }));
  // This is 4900 ms after the first message but only 1000 after the second, so a timer left over
  // from the first must not have ended the second.
  await pass(1000);
  // Text is matched whole, so 'Deleted again' does not count as 'Deleted'.
  expect(screen.queryByText('Deleted')).toBeNull();
  fireEvent.click(screen.getByText('Undo'));
  await pass(300);
  expect(undo).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Deleted again')).toBeNull();
});

test('an error is red with white text and can be closed', async () => {
  render(host);
  act(() => SnackbarService.show({ description: 'No connection', type: 'danger' }));
  const text = screen.getByTestId('snackbar-error');
  expect(getComputedStyle(text).color).toBe('rgb(255, 255, 255)');
  // Two steps up: from the text to the box around it, then to the bar that has the fill. Another
  // wrapper in SnackbarView would break this.
  const bar = text.parentElement?.parentElement as HTMLElement;
  expect(getComputedStyle(bar).backgroundColor).toBe(rgb(lightTheme.colors.dangerPrimary));
  expect(screen.getByRole('button', { name: 'Close' })).toBeTruthy();
  const { close } = await SnackbarService.getSnackbar();
  // The clock does not move after close, so the bar has to be gone at once.
  act(close);
  expect(screen.queryByText('No connection')).toBeNull();
});

/**
 * Expects six hex digits after the '#': '#ff8000' gives 'rgb(255, 128, 0)', the form in which
 * computed styles report a colour.
 */
const rgb = (hex: string) => `rgb(${[1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16)).join(', ')})`;

function Say() {
  const snackbar = useSnackbar();
  return <Button onPress={() => snackbar.show({ description: 'Here' })}>Say</Button>;
}
const Local = withSnackbar(Say);

test('a component in a modal has its own messages; others reach the app’s', () => {
  render(
    <>
      <section aria-label="modal">
        <Local />
      </section>
      <aside>
        <Say />
      </aside>
      {host}
    </>,
  );
  const [inside, outside] = screen.getAllByText('Say') as [HTMLElement, HTMLElement];
  fireEvent.click(inside);
  // getByText throws on two matches, so this also proves that the app's host did not show the
  // message.
  expect(screen.getByLabelText('modal').contains(screen.getByText('Here'))).toBe(true);
  fireEvent.click(outside);
  expect(screen.getAllByText('Here')).toHaveLength(2);
});

test('a message stands above what can be pressed at the foot of the screen, until that goes', async () => {
  const height = 844;
  Object.defineProperty(document.documentElement, 'clientHeight', { value: height, configurable: true });
  fireEvent(window, new Event('resize'));
  // top is counted from the foot of the screen: place(60) has its top at 784 and its bottom at
  // 828. The mock below gives this one place to whatever element is measured.
  const place = (top: number) => ({ top: height - top, bottom: height - top + 44, height: 44 }) as DOMRect;
  const places = jest.spyOn(HTMLElement.prototype, 'getBoundingClientRect');
  const page = (button?: ReactNode) => (
    <>
      {button}
      {host}
    </>
  );
  const { rerender } = render(page(<Button>Skip</Button>));
  const bottomFor = (top: number) => {
    places.mockReturnValue(place(top));
    act(() => SnackbarService.show({ description: 'Wrong code' }));
    return screen.getByRole('alert').style.bottom;
  };
  // With 60 the control's top is at 784, so the bar's lower edge goes 12 above it, to 772, and 844
  // - 772 = 72. With 300 the control ends at 588, well above the bar, which stays 12 from the
  // foot.
  expect([60, 100, 300].map(bottomFor)).toEqual(['72px', '112px', '12px']);
  expect(bottomFor(100)).toBe('112px');
  // Long enough for the animation frame that whenControlsCome waits for before it calls back.
  await pass(20);
  rerender(page());
  await pass(20);
  expect(screen.getByRole('alert').style.bottom).toBe('12px');
  places.mockRestore();
});

function OpenSheet({ top }: { top?: number }) {
  useSheetBelowMessages(top);
  return null;
}

test('what a sheet asks is not hidden by what was said before, and a sheet can still say something', async () => {
  const height = 844;
  Object.defineProperty(document.documentElement, 'clientHeight', { value: height, configurable: true });
  fireEvent(window, new Event('resize'));
  const page = (top?: number) => (
    <>
      <OpenSheet top={top} />
      {host}
    </>
  );
  const { rerender } = render(page());
  act(() => SnackbarService.show({ description: 'Contact saved' }));
  rerender(page(600));
  await pass(20);
  expect(screen.getByRole('alert').style.bottom).toBe(`${height - 600 + 12}px`);
  // So tall that there is no place above it.
  rerender(page(40));
  // The margin is 12, so a message more than 16 high finds this sheet in its way: 40 < height +
  // 24. The old message goes, while the one shown next stays even though it lies on the sheet.
  await pass(20);
  expect(screen.queryByText('Contact saved')).toBeNull();
  act(() => SnackbarService.show({ description: 'Wrong code' }));
  await pass(20);
  expect(screen.getByText('Wrong code')).toBeTruthy();
});

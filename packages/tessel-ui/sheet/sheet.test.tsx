/*
 * Drives the sheet service through a mounted host, with fake timers in place of waiting. `open`
 * shows a sheet and hands back its `close` and a mock that counts its ends; `risen` and `closed`
 * then move the clock past the rise and the exit. Many cases turn on two rules: a sheet ends
 * exactly once, and a late call to an old sheet leaves the next one alone. The services are shared
 * by the whole module, so new hosts are mounted before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import {
  BottomSheetService,
  BottomSheetServiceComponent,
  Button,
  SnackbarService,
  SnackbarServiceComponent,
  Text,
  TextInput,
  withSnackbar,
} from '..';

const risen = () => act(() => jest.advanceTimersByTimeAsync(400));
/**
 * Has to outlast `duration.exit`, or the sheet would still be mounted when a test looks. The async
 * form also lets promise callbacks run between timers.
 */
const closed = () => act(() => jest.advanceTimersByTimeAsync(300));

/** Opens a sheet with a close button of its own and tells how often it ended. */
function open(name: string, options: Partial<Parameters<typeof BottomSheetService.show>[0]> = {}) {
  const ended = jest.fn();
  // `close` does nothing until the content has rendered, and is replaced on each render. Tests
  // therefore read it from the object when they call it.
  const sheet = { close: () => {}, ended };
  // The promise of `show` settles only when the sheet ends. It is dropped here, since returning it
  // would leave `act` waiting for that end.
  act(
    () =>
      void BottomSheetService.show({
        renderContent: ({ close }) => {
          sheet.close = close;
          return <Button onPress={close}>{name}</Button>;
        },
        onCancelCallback: ended,
        ...options,
      }),
  );
  return sheet;
}

beforeEach(() => {
  // Comes before the render so that timers started by the hosts are fake as well.
  jest.useFakeTimers();
  render(
    <>
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
      <SnackbarServiceComponent ref={SnackbarService.setSnackbar} />
    </>,
  );
});
afterEach(() => jest.useRealTimers());

test.each<[string, () => void]>([
  ['its own button', () => fireEvent.click(screen.getByText('First'))],
  ['the backdrop', () => fireEvent.click(screen.getByTestId('backdrop'))],
  ['the back key', () => fireEvent.keyUp(document, { key: 'Escape' })],
  ['the browser’s back button', () => fireEvent.popState(window)],
  ['the service', () => BottomSheetService.hide()],
])('a sheet closed by %s ends once', async (_what, close) => {
  const first = open('First');
  await risen();
  act(close);
  // The second attempt meets a sheet that is already closing and must change nothing, or `ended`
  // would count 2.
  act(close);
  await closed();
  expect(screen.queryByText('First')).toBeNull();
  expect(first.ended).toHaveBeenCalledTimes(1);
});

test('a sheet that is replaced ends once, and its late close leaves the next one open', async () => {
  const first = open('First');
  const second = open('Second');
  // Being replaced is an end too, and one without an exit time: the host ends the old sheet inside
  // `show`.
  expect(first.ended).toHaveBeenCalledTimes(1);
  // `end` has already marked the first sheet as closing, so this call returns without starting a
  // timer.
  act(() => first.close());
  await closed();
  expect(screen.getByText('Second')).toBeTruthy();
  expect(screen.getAllByTestId('backdrop')).toHaveLength(1);
  expect([first, second].map((sheet) => sheet.ended.mock.calls.length)).toEqual([1, 0]);
});

test('the focus moves into the sheet, but on no button that a key held down would press', () => {
  open('First');
  expect(screen.getByRole('dialog').contains(document.activeElement)).toBe(true);
  expect(document.activeElement?.tagName).toBe('DIV');
  expect(document.activeElement?.role).not.toBe('button');
});

test('a sheet is called by the title in it', () => {
  // The second sheet opens over the first with no close between them, so the dialog's name has to
  // follow the new header.
  for (const name of ['Check your order', 'Close your position']) {
    open(name, { renderContent: () => <Text accessibilityRole="header">{name}</Text> });
    expect(screen.getByRole('dialog', { name })).toBeTruthy();
  }
});

test('nothing typed into one sheet is left in the next', () => {
  const ask = () => act(() => void BottomSheetService.show({ renderContent: () => <TextInput testID="amount" /> }));
  ask();
  fireEvent.change(screen.getByTestId('amount'), { target: { value: '1000000' } });
  // The same field in the same place: without the new `id` as its key, React would keep the input
  // and the 1000000 in it.
  ask();
  expect(screen.getByTestId<HTMLInputElement>('amount').value).toBe('');
});

test('a sheet opened while the last one sinks stays', async () => {
  const first = open('First');
  act(() => first.close());
  open('Second');
  // The first sheet's exit timer fires in this span. It finds another sheet current and leaves it
  // drawn, and its own call to `end` does nothing the second time.
  await closed();
  expect(screen.getByText('Second')).toBeTruthy();
  expect(first.ended).toHaveBeenCalledTimes(1);
});

test('a closing sheet is out of reach, so that Enter pressed twice runs its action once', async () => {
  const first = open('First');
  const button = screen.getByRole('button', { name: 'First' });
  // `inert` on an ancestor covers all that lies within it, so the search climbs until it finds one
  // or runs out of parents.
  const isOutOfReach = (element: HTMLElement | null): boolean =>
    element !== null && (element.inert || isOutOfReach(element.parentElement));
  expect(isOutOfReach(button)).toBe(false);
  act(() => first.close());
  expect(isOutOfReach(button)).toBe(true);
  await closed();
});

test.each<[string, string | undefined, (taken: AbortController) => void]>([
  ['answered', 'yes', () => fireEvent.click(screen.getByText('Yes'))],
  ['closed', undefined, () => fireEvent.click(screen.getByTestId('backdrop'))],
  ['taken back', undefined, (taken) => taken.abort()],
])('a question that is %s gives %s once its sheet has gone', async (_what, given, end) => {
  const taken = new AbortController();
  const heard = jest.fn();
  const question = {
    signal: taken.signal,
    renderContent: ({ answer }: { answer: (text: string) => void }) => (
      <Button onPress={() => answer('yes')}>Yes</Button>
    ),
  };
  act(() => void BottomSheetService.ask(question).then(heard));
  await risen();
  act(() => end(taken));
  // Even a chosen answer is held back: `ask` returns it only after `show` is fulfilled, once the
  // exit time has passed.
  expect(heard).not.toHaveBeenCalled();
  await closed();
  expect(heard).toHaveBeenCalledWith(given);
});

test('who cancels the open sheet goes on when it is gone', async () => {
  const steps: string[] = [];
  open('First', { onCancelCallback: () => steps.push('ended') });
  const host = await BottomSheetService.getBottomSheet();
  expect(host.state.isVisible).toBe(true);
  act(() => void host.handleCancel().then(() => steps.push('on')));
  await closed();
  // `end` resolves the promise before it runs the callback, but whoever awaits it goes on in a
  // later microtask, so 'ended' still comes first.
  expect(steps).toEqual(['ended', 'on']);
  expect(host.state.isVisible).toBe(false);
});

test('the backdrop takes no press while the sheet rises, and then tells its caller once', async () => {
  const onOverlayPress = jest.fn();
  open('First', { onOverlayPress });
  fireEvent.click(screen.getByTestId('backdrop'));
  expect(onOverlayPress).not.toHaveBeenCalled();
  await risen();
  fireEvent.click(screen.getByTestId('backdrop'));
  // This press lands on a sheet that is already closing and isn't passed on.
  fireEvent.click(screen.getByTestId('backdrop'));
  await closed();
  expect(onOverlayPress).toHaveBeenCalledTimes(1);
});

test('a form’s own message and one of the app leave each other alone', async () => {
  const Form = withSnackbar(({ snackbar }) => (
    <Button onPress={() => snackbar.show({ description: 'Code sent', duration: 1000 })}>Send</Button>
  ));
  act(() => void BottomSheetService.show({ renderContent: () => <Form /> }));
  act(() => SnackbarService.show({ description: 'No connection' }));
  fireEvent.click(screen.getByText('Send'));
  expect(screen.getByText('Code sent')).toBeTruthy();
  // The form's message uses up its 1000 ms here and fades during `closed`. The app's message has
  // the default 4000 ms, so it is still up after 1300.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await closed();
  expect(screen.queryByText('Code sent')).toBeNull();
  expect(screen.getByText('No connection')).toBeTruthy();
});

test('a message shows above an open sheet and outlives it', async () => {
  const first = open('First');
  act(() => SnackbarService.show({ description: 'Saved' }));
  // The message must be inside the dialog's own tree, not merely drawn over it.
  expect(screen.getByRole('dialog').contains(screen.getByText('Saved'))).toBe(true);
  act(() => first.close());
  await closed();
  expect(screen.getByText('Saved')).toBeTruthy();
});

/*
 * Drives the popup and loading services with their real host components under fake timers. The
 * helper ask opens a popup through PopupService and logs its callbacks and the outcome of its
 * promise in one list, so the tests compare order as well as number. The helper mount draws both
 * hosts and registers them by ref, which lets calls that were waiting go on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { PopupLoadingService, PopupService, type PopupShowOptions } from 'packages/components';
import { PopupLoadingServiceClass } from './PopupLoadingService';
import { PopupLoadingServiceComponent } from './PopupLoadingServiceComponent';
import { PopupServiceComponent } from './PopupServiceComponent';

/**
 * The async form lets promises settle between timers, and act flushes the React updates they
 * cause.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const press = (name: string) => fireEvent.click(screen.getByText(name));
const backKey = () => fireEvent.keyUp(document, { key: 'Escape' });

/** Asks for a popup and writes down in which order its caller hears of what happens. */
function ask(name: string, options: PopupShowOptions = {}) {
  const heard: string[] = [];
  PopupService.show({
    title: name,
    onConfirm: () => heard.push('onConfirm'),
    onCancel: (flag) => heard.push(`onCancel ${flag}`),
    onClose: () => heard.push('onClose'),
    ...options,
  }).then(
    () => heard.push('resolved'),
    (reason) => heard.push(`rejected ${reason}`),
  );
  return heard;
}

const mount = () =>
  render(
    <>
      <PopupServiceComponent ref={(host) => void PopupService.setPopup(host)} />
      <PopupLoadingServiceComponent
        loadingText="Loading..."
        ref={(host) => {
          // React passes null when the host unmounts, and setPopup of the loading service takes
          // only a host.
          if (host) void PopupLoadingService.setPopup(host);
        }}
      />
    </>,
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['the confirm button', () => press('OK'), ['onConfirm', 'resolved']],
  ['the cancel button', () => press('Cancel'), ['onCancel true', 'rejected undefined']],
  ['the back key', backKey, ['onCancel undefined', 'rejected undefined']],
  ['the service', () => void PopupService.hide(), ['onCancel undefined', 'rejected undefined']],
])('closed by %s: the answer comes at once and once, the end after the animation', async (_what, close, answer) => {
  mount();
  const heard = ask('Delete?');
  await wait(60);
  close();
  // The second close finds the popup already closing and must add nothing to the list.
  close();
  await wait(100);
  // After 100 ms the answer is there but onClose is not: that one waits until the popup has left.
  expect(heard).toEqual(answer);
  await wait(300);
  expect(heard).toEqual([...answer, 'onClose']);
  expect(screen.queryByText('Delete?')).toBeNull();

  // Nothing is open any more, so there is nothing to cancel and no callback may run again.
  void PopupService.hide();
  await wait(300);
  expect(heard).toHaveLength(answer.length + 1);
});

test('a popup that is replaced rejects and calls nothing; the next one works', async () => {
  mount();
  const first = ask('First');
  await wait(60);
  const second = ask('Second');
  await wait(60);
  // Replacing only rejects the promise: neither onCancel nor onClose runs. The successor takes
  // over the id, so the same Popup stays mounted with new content.
  expect(first).toEqual(['rejected undefined']);
  expect(screen.queryByText('First')).toBeNull();
  press('OK');
  await wait(300);
  expect(first).toEqual(['rejected undefined']);
  expect(second).toEqual(['onConfirm', 'resolved', 'onClose']);
});

test('a popup on its way out still tells its end when the next one is already open', async () => {
  mount();
  // The second popup is asked for when the first is already marked as closed, so it gets a new id
  // and both stand side by side. This onConfirm replaces the logging one, which is why the list
  // below starts with 'resolved'.
  const first = ask('First', { onConfirm: () => ask('Second') });
  await wait(60);
  press('OK');
  await wait(60);
  expect(screen.getByText('Second')).toBeTruthy();
  await wait(200);
  expect(first).toEqual(['resolved', 'onClose']);
  expect(screen.getByText('Second')).toBeTruthy();
});

test('calls made before the host is there wait for it in their order', async () => {
  const first = ask('First');
  await wait(30);
  // It has to run after the waiting show: the other way round it would find nothing open, and the
  // popup would stay.
  void PopupService.hide();
  await wait(45);
  mount();
  await wait(400);
  // Closed right after it was opened, the popup must still tell its end.
  expect(first).toEqual(['onCancel undefined', 'rejected undefined', 'onClose']);
});

test('only what the caller gives is shown', async () => {
  mount();
  ask('', { description: 'Text', showCancel: false });
  await wait(60);
  // The empty title makes no line and showCancel hides the button although ask passes onCancel, so
  // just the description and the confirm label remain.
  expect(screen.getByRole('dialog').textContent).toBe('TextOK');
});

test('nobody but its caller takes the loading popup away', async () => {
  // A fresh instance, because the shared one may still hold a host from an earlier test.
  await expect(new PopupLoadingServiceClass().show()).rejects.toThrow('Popup is not set');
  mount();
  await act(() => PopupLoadingService.show());
  await wait(300);
  backKey();
  await wait(300);
  expect(screen.getByText('Loading...')).toBeTruthy();
  await act(async () => {
    // Not awaited, so that hide follows while show is still under way; the later call must win.
    void PopupLoadingService.show();
    await PopupLoadingService.hide();
  });
  await wait(300);
  expect(screen.queryByText('Loading...')).toBeNull();
});

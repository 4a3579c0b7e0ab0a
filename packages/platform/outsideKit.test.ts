/*
 * Checks that a kit starts once and late, keeps its calls in order and contains their failures.
 * The first test needs the first screen still pending, so it has to run before the other.
 */
import { firstScreenIsUp } from './firstScreen';
import { outsideKit, required } from './outsideKit';

/**
 * A timer fires only after the waiting promise callbacks have run.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

test('a kit loads once, after the first screen, and hears everything in the order in which it was said', async () => {
  const heard: string[] = [];
  const start = jest.fn(async () => {
    await settle();
    return { hear: (word: string) => heard.push(word) };
  });
  const kit = outsideKit('A kit', start);

  kit.tell(({ hear }) => hear('one'));
  kit.tell(() => {
    throw new Error('a failure of the kit stays with the kit');
  });
  const stop = kit.listen(({ hear }) => {
    hear('listening');
    return () => hear('silence');
  });
  const neverHeard = kit.listen(
    ({ hear }) =>
      () =>
        hear('too late'),
  );
  // Stopped before the kit starts, so its subscribe function never runs.
  neverHeard();
  await settle();
  expect(start).not.toHaveBeenCalled();

  firstScreenIsUp();
  // `push` returns the new length: "one" and "listening" came before.
  await expect(kit.ask(({ hear }) => hear('two'))).resolves.toBe(3);
  stop();
  expect(heard).toEqual(['one', 'listening', 'two', 'silence']);
  expect(start).toHaveBeenCalledTimes(1);
});

test('a kit without its key stays off and says so in one line', async () => {
  const log = jest.spyOn(console, 'info').mockImplementation(() => {});
  const kit = outsideKit('Attribution', () => ({ key: required('APPSFLYER_DEV_KEY', '') }));
  firstScreenIsUp();

  kit.tell(() => {});
  await expect(kit.ask(({ key }) => key)).resolves.toBeUndefined();
  // Two calls, one line: the failed start is kept, not repeated.
  expect(log.mock.calls).toEqual([['Attribution is off: APPSFLYER_DEV_KEY is not set']]);
});

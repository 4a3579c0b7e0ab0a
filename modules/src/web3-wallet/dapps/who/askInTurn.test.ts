/*
 * Takes a question as far as its PIN page, with navigation and the loading popup mocked, and
 * aborts it at two moments. Before the PIN the abort prevents the signature; once authentication
 * has begun, the result still reaches the caller.
 */
import { PopupLoadingService } from 'packages/components/popup/PopupLoadingService';
import { navigationService } from 'packages/navigation';
import { askInTurn } from './askInTurn';

/** The page for the PIN, as far as a question hears of it. */
type PinPage = { onAuthenticate: () => Promise<void>; onCancel: () => void };

test('a dapp that leaves before the PIN hears nothing, and after it what has come of the signature', async () => {
  const pushEach = jest.spyOn(navigationService, 'pushEach').mockResolvedValue(undefined);
  jest.spyOn(PopupLoadingService, 'show').mockResolvedValue(undefined as never);
  jest.spyOn(PopupLoadingService, 'hide').mockResolvedValue(undefined as never);
  const sign = jest.fn(async () => 'signed');

  const ask = async () => {
    const page = new AbortController();
    const opened = new Promise<PinPage>((resolve) => {
      // Opens no page but hands its callbacks to the test.
      pushEach.mockImplementationOnce(async (_, params) => resolve(params as unknown as PinPage));
    });
    const answer = askInTurn({
      asker: 'pasar.example',
      signal: page.signal,
      ask: (_, withPin) => withPin(sign),
      isRefusal: () => false,
    });
    // `answer` travels inside an object: returned bare, it would be awaited here, before the test
    // could enter the PIN.
    return { page, answer, pin: await opened };
  };

  const early = await ask();
  early.page.abort();
  await early.pin.onAuthenticate();
  await expect(early.answer).resolves.toBeUndefined();
  expect(sign).not.toHaveBeenCalled();

  const late = await ask();
  // Not awaited yet, so that the abort comes after authentication has started.
  const typed = late.pin.onAuthenticate();
  late.page.abort();
  await typed;
  await expect(late.answer).resolves.toBe('signed');
});

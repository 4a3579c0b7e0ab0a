/*
 * Checks the path from a screenshot to the sheet that offers it: the listener photographs the
 * screen, the photograph is loaded into a hidden composition, that is photographed in turn, and
 * the result appears in the sheet. The mocked camera records what each picture shows, so a test
 * can trace the preview back to the text that was on the screen. Deletions are recorded too, which
 * reveals the pictures left over.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import i18n from 'packages/i18n';
import { NavigationService } from 'packages/navigation';
import { RetailQueryKeys } from 'packages/network';
import { firstScreenIsUp } from 'packages/platform/firstScreen';
import { screenshots } from 'packages/platform/screenshots';
import * as share from 'packages/platform/share';
import * as camera from 'packages/platform/viewPicture';
import { BottomSheetService, BottomSheetServiceComponent, Text } from 'packages/tessel-ui';
import type { RefObject } from 'react';
import { ScreenshotListener } from './public';

/**
 * Shared by the tests, so a username put into it by one is still there for those that follow.
 */
const client = new QueryClient();

/** Presses the phone's keys. Browsers notice no screenshots and jsdom paints nothing, so a phone stands in for both. */
let takeScreenshot: () => void;
/**
 * What a picture shows is either the text of the screen or the address of the picture inside it.
 */
let pictures: { address: string; shows: string; isDeleted?: boolean }[];

beforeEach(async () => {
  await i18n.changeLanguage('en');
  pictures = [];
  jest.spyOn(screenshots, 'requestPermission').mockResolvedValue(true);
  jest.spyOn(screenshots, 'onTaken').mockImplementation((listener) => {
    // Kept so that a test can trigger a screenshot whenever it likes.
    takeScreenshot = listener;
    return () => {};
  });
  jest.spyOn(camera, 'takeViewPicture').mockImplementation(async (view) => {
    const { current } = view as RefObject<HTMLElement>;
    // An image inside the view marks the composition; the bare screen has only text.
    const isComposed = current.querySelector('img') !== null;
    // The slower one paints last, when the screen may have changed.
    if (isComposed) await new Promise((resolve) => setTimeout(resolve, 20));
    // Numbered after the wait, with no pause before it is stored, so overlapping calls cannot
    // receive the same address.
    const address = `file:///${pictures.length}.png`;
    pictures.push({ address, shows: current.querySelector('img')?.src ?? current.textContent! });
    return address;
  });
  jest.spyOn(camera, 'deleteViewPicture').mockImplementation(async (address) => {
    pictures.find((picture) => picture.address === address)!.isDeleted = true;
  });
  firstScreenIsUp();
});

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

async function open(content: string) {
  const app = (text: string) => (
    <QueryClientProvider client={client}>
      <ScreenshotListener>
        <Text>{text}</Text>
      </ScreenshotListener>
      <BottomSheetServiceComponent ref={BottomSheetService.setBottomSheet} />
    </QueryClientProvider>
  );
  const { rerender } = render(app(content));
  await waitFor(() => expect(screenshots.onTaken).toHaveBeenCalled());
  // Renders the same tree with another text, so the listener stays mounted as it does when the
  // customer moves between screens.
  return { goTo: (text: string) => rerender(app(text)) };
}

const image = (id: string) => screen.queryByTestId(id)?.querySelector('img');
const press = () => act(async () => takeScreenshot());
/** The captured picture loads and is drawn. */
const appear = () =>
  act(async () => {
    // No picture really loads here, so the event is fired by hand, and the next frame stands for
    // its being drawn.
    fireEvent.load(image('screenshot-image')!);
    await new Promise(requestAnimationFrame);
  });
/** What the customer sees in the sheet, traced back to what was on the screen. */
function offered(): string | undefined {
  let { src = '' } = image('screenshot-preview') ?? {};
  for (let picture = find(src); picture; picture = find(src)) src = picture.shows;
  return src || undefined;
}
const find = (address: string) => pictures.find((picture) => picture.address === address);

test('each screenshot is offered with its own picture, however fast they follow', async () => {
  const { goTo } = await open('Wallet');
  await press();
  await appear();
  await waitFor(() => expect(offered()).toBe('Wallet'));

  goTo('Market');
  await press();
  // The picture of Market never gets to load before the next screenshot, so only Futures may reach
  // the sheet.
  goTo('Futures');
  await press();
  await appear();
  await waitFor(() => expect(offered()).toBe('Futures'));

  goTo('Earn');
  await press();
  await appear();
  goTo('Inbox');
  await press(); // while the last is still being put together
  // Longer than the 20 ms that the slow composition takes, so the one for Earn has had time to
  // finish.
  await act(() => new Promise((resolve) => setTimeout(resolve, 40)));
  // Earn was overtaken by Inbox and must not appear, even though its composition was done; the
  // sheet keeps the last valid offer.
  expect(offered()).toBe('Futures');
  await appear();
  await waitFor(() => expect(offered()).toBe('Inbox'));
  // The hidden composition is taken down once its picture has been offered.
  await waitFor(() => expect(image('screenshot-image')).toBeFalsy());
});

test('the picture carries the invitation of a customer with a username', async () => {
  await open('Wallet');
  expect(screen.queryByTestId('qr-code-container')).toBeNull();

  const username = { data: { payload: { username: '@sari' } } };
  // Written straight into the cache, so that the invitation appears without a request being
  // answered.
  act(() => void client.setQueryData([RetailQueryKeys.DOVRA_USERNAME_QUERY_KEY], username));
  expect(await screen.findByText('@sari')).toBeTruthy();
  expect(screen.getByTestId('qr-code-container').querySelector('svg')).toBeTruthy();
});

test('only a picture that was shared outlives its sheet', async () => {
  const send = jest
    .spyOn(share, 'shareAnywhere')
    .mockImplementation(async ({ takePicture }) => void (await takePicture()));
  await open('Wallet');
  const kept = () => pictures.filter(({ isDeleted }) => !isDeleted).length;
  // The count runs across both rounds. Declining leaves nothing, so the single picture after the
  // second round is the shared one, and its source photograph is gone.
  for (const [button, left] of [
    ['Not now', 0],
    ['Share picture', 1],
  ] as const) {
    await press();
    await appear();
    fireEvent.click(await screen.findByText(button));
    await waitFor(() => expect(image('screenshot-preview')).toBeFalsy());
    expect(kept()).toBe(left);
  }
  expect(send).toHaveBeenCalledTimes(1);
});

test('a PIN, a code or a key is never photographed', async () => {
  await open('1 2 3 4 5 6');
  // Marks the route as secret and makes it the current one; the screenshot is still noticed, but
  // the camera must not be used.
  NavigationService.setRoutes({ ConfirmPinScreen: { in: 'Main', privacy: 'secret' } });
  jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue({ key: 'a', name: 'ConfirmPinScreen' });
  await press();
  expect(pictures).toEqual([]);
});

test('a customer who forbids it, or a browser, runs on without', async () => {
  jest.mocked(screenshots.requestPermission).mockResolvedValue(false);
  render(<ScreenshotListener>{null}</ScreenshotListener>);
  await waitFor(() => expect(screenshots.requestPermission).toHaveBeenCalled());
  // Lets the refusal be processed first; otherwise the absence of a subscription would prove
  // nothing.
  await act(async () => {});
  expect(screenshots.onTaken).not.toHaveBeenCalled();
});

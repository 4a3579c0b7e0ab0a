import { act, render, screen } from '@testing-library/react-native/pure';
import type { AppEntry } from 'app/AppEntry';
import { navigationService } from 'packages/navigation';
import type { RouteName } from 'packages/navigation/routes';
import { queryClient } from 'packages/network/query/queryClient';
import type { Account } from '../sandbox/exchange';

const PATIENCE_MS = 20_000;
const PAUSE_MS = 30;

const pass = (ms: number) => act(() => new Promise((resolve) => setTimeout(resolve, ms)));

/** Until the page has all its answers. */
export async function waitForAnswers() {
  const end = Date.now() + PATIENCE_MS;
  for (let calm = 0; calm < 2 && Date.now() < end; ) {
    await pass(PAUSE_MS);
    calm = queryClient.isFetching() ? 0 : calm + 1;
  }
}

/** Starts the app as a phone does. */
export async function startApp() {
  // Its modules read the settings as they load.
  const app = require('app/AppEntry') as { AppEntry: typeof AppEntry };
  await render(<app.AppEntry />);
  await waitForAnswers();
}

type Open = (name: RouteName, params: object) => Promise<void>;

/** Opens a page with nothing below it. */
export async function openPage(name: string, params: object) {
  await act(() => (navigationService.reset as Open)(name as RouteName, params));
  await waitForAnswers();
}

const seen = ['Text', 'TextInput', 'Image', 'LottieView', 'WebView'];
export const isSomethingSeen = () => screen.container.queryAll(({ type }) => seen.includes(type)).length > 0;

/** Tells the exchange what happens there, by the name of its control. */
export async function tellExchange<Answer>(control: string, news: object): Promise<Answer> {
  const answer = await fetch(`${process.env.SANDBOX_URL}/sandbox/${control}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(news),
  });
  return answer.json();
}

/** The customer that `npm start` greets with. */
export const sariAtHome = () => tellExchange<Account>('sari', {});

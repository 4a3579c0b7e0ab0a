import {
  act,
  fireEvent,
  isHiddenFromAccessibility,
  screen,
  userEvent,
  waitFor,
} from '@testing-library/react-native/pure';
import type { Account } from '../sandbox/exchange';

const PATIENCE = { timeout: 60_000 };
const hand = userEvent.setup();
let presses = 0;

type Words = string | RegExp;
type Element = Awaited<ReturnType<typeof screen.findByText>>;

const isPressable = ({ props }: Element): boolean =>
  Boolean(props.onStartShouldSetResponder?.() && props.onResponderGrant);

function controlOf(words: Words): Element {
  let control = bearersOf(words).at(-1) ?? null;
  while (control && !isPressable(control)) control = control.parent;
  if (!control) throw new Error(`There is nothing to press that says "${words}"`);
  return control;
}

const bearersOf = (words: Words) => [
  ...screen.queryAllByText(words),
  ...screen.queryAllByLabelText(words),
  ...screen.queryAllByTestId(words),
];

/** Presses what bears those words, on the page that lies on top. */
export async function press(words: Words) {
  const control = await waitFor(() => controlOf(words), PATIENCE);
  // Each at a place of its own, or the second of two would pass for a slip of the finger.
  presses += 1;
  const touch = { pageX: 0, pageY: presses * 100, locationX: 0, locationY: 0, timestamp: Date.now() };
  const event = {
    nativeEvent: { ...touch, touches: [], changedTouches: [] },
    persist() {},
    currentTarget: { measure() {} },
  };
  await fireEvent(control, 'responderGrant', event);
  await fireEvent(control, 'responderRelease', event);
}

export const type = async (label: Words, text: string) =>
  hand.type((await screen.findAllByLabelText(label, {}, PATIENCE)).at(-1)!, text);

export const see = (words: Words) => screen.findAllByText(words, {}, PATIENCE);

/** Until it is gone. */
export const missSoon = (words: Words) => waitFor(() => expect(screen.queryAllByText(words)).toEqual([]), PATIENCE);

export async function typePin() {
  for (const digit of '280945') await press(digit);
}

/** From the log-in page to the home of the customer. */
export async function logIn({ email, password }: Pick<Account, 'email' | 'password'>) {
  await press('Log in with email');
  await type('Email', email);
  await type('Password', password);
  await press('Log in');
  for (const title of ['Choose a 6-digit PIN', 'Enter your PIN again']) {
    await see(title);
    await typePin();
  }
  await press('Not now');
}

/** On the keypad of an amount. */
export async function typeAmount(amount: string) {
  for (const key of amount) await press(`pin_${key}`);
}

/** The code that the exchange has sent last. */
export async function typeCode() {
  await see('Enter your OTP');
  const outbox = await fetch(`${process.env.SANDBOX_URL}/sandbox/outbox`);
  const messages: { code?: string }[] = await outbox.json();
  await type('6-digit code', messages.findLast(({ code }) => code)!.code!);
}

/** Draws the page in sight down with a finger. */
export async function pullToRefresh() {
  const pages = screen.container.queryAll((view) => view.props.refreshControl && !isHiddenFromAccessibility(view));
  await act(() => pages.at(-1)!.props.refreshControl.props.onRefresh());
}

/** Lists draw only what somebody comes near to. */
export async function scrollDown() {
  const size = { width: 390, height: 844 };
  const lists = screen.container.queryAll(
    (view) => view.props.onScroll && !view.props.horizontal && !isHiddenFromAccessibility(view),
  );
  await hand.scrollTo(lists.at(-1)!, { y: 800, contentSize: { ...size, height: 3000 }, layoutMeasurement: size });
}

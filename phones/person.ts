import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native/pure';

const PATIENCE = { timeout: 30_000 };
const hand = userEvent.setup();
let presses = 0;

type Words = string | RegExp;
type Element = Awaited<ReturnType<typeof screen.findByText>>;

const isPressable = ({ props }: Element): boolean =>
  Boolean(props.onStartShouldSetResponder?.() && props.onResponderGrant);

function controlOf(element: Element): Element {
  let control: Element | null = element;
  while (control && !isPressable(control)) control = control.parent;
  if (!control) throw new Error(`Nobody can press "${element.children.join('')}"`);
  return control;
}

/** Presses what bears those words, on the page that lies on top. */
export async function press(words: Words) {
  const control = await waitFor(
    () => controlOf([...screen.queryAllByText(words), ...screen.queryAllByLabelText(words)].at(-1)!),
    PATIENCE,
  );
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

export async function typePin(pin: string) {
  for (const digit of pin) await press(digit);
}

/** From the first page of a new phone to the home of the customer. */
export async function logIn({ email, password }: { email: string; password: string }) {
  await press('Log in');
  await press('Log in with email');
  await type('Email', email);
  await type('Password', password);
  await press('Log in');
  for (const title of ['Choose a 6-digit PIN', 'Enter your PIN again']) {
    await see(title);
    await typePin('280945');
  }
  await press('Not now');
}

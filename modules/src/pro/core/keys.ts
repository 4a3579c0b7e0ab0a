import { useAuthBoundStore } from 'packages/auth';
import { currentSignIn } from 'packages/network/call/signIn';
import { type Formed, or, text } from 'packages/network/form';
import { tellOtherTabs } from 'packages/platform/otherTabs';
import { customerMemory } from 'packages/storage';
import { send } from './send';
import { usePerpsStore } from './stores/usePerpsStore';
import { useProStore } from './stores/useProStore';
import type { ProFetchParams } from './types';

/** Only who has a futures wallet gets keys for it. */
const form = { access_token: text, secret: text, nex_key_id: or(text, ''), nex_private_key_base64: or(text, '') };
type Keys = Formed<typeof form>;

type SignIn = ReturnType<typeof currentSignIn>;

/** By the exchange's clock, when the keys of this tab were made. */
let madeAt = 0;

function keep(keys: Keys, time: number): void {
  madeAt = time;
  useProStore.getState().auth.setCredentials({ apiKey: keys.access_token, secret: keys.secret });
  usePerpsStore.getState().auth.setPerpsAuth({ keyId: keys.nex_key_id, privateKey: keys.nex_private_key_base64 });
}

const customer = () => useAuthBoundStore.getState().auth.user?.id;

/** The tabs of a browser are one device to the exchange, and would end each other's keys if each had its own. */
const share = tellOtherTabs<{ owner?: string; keys: Keys; time: number }>('pro-keys', ({ owner, keys, time }) => {
  if (useProStore.getState().auth.isLoggedInPro && owner === customer() && time > madeAt) keep(keys, time);
});

/** Keys that arrive after a log-out belong to nobody here any more. */
async function fetchKeys(signIn: SignIn, isQuiet: boolean): Promise<void> {
  const login: ProFetchParams<Keys> = {
    method: 'post',
    url: '/v1/fe-api/login',
    data: { params: { token: signIn.token } },
    answer: form,
    showSnackbarOnError: !isQuiet,
  };
  const { data } = await send(login, { signIn, isQuiet });
  signIn.mustLast();
  const time = data.timestamp ?? Date.now();
  keep(data.data, time);
  share({ owner: customer(), keys: data.data, time });
}

/** Each log-in ends the keys of the one before, so whoever wants one while another is under way waits for that. */
let underWay: { signIn: SignIn; isQuiet: boolean; done: Promise<void> } | undefined;

/** Buys the keys of Pro, which has no log-in of its own, for the customer's retail token. */
export function logIn({ isQuiet }: { isQuiet: boolean }): Promise<void> {
  const other = underWay;
  if (other && !other.signIn.isOver()) {
    // A quiet one tells nobody why it has failed.
    return isQuiet || !other.isQuiet ? other.done : other.done.catch(() => logIn({ isQuiet }));
  }
  const signIn = currentSignIn();
  const done = fetchKeys(signIn, isQuiet).finally(() => {
    if (underWay?.done === done) underWay = undefined;
  });
  underWay = { signIn, isQuiet, done };
  return done;
}

const PAUSE_MS = 30_000;
/** Whoever has logged in again needs new ones at once. */
const renewedAt = customerMemory(() => Number.NEGATIVE_INFINITY);

/** Takes its time between two: where new keys are refused as well, or end those of another device, more don't help. */
export async function renewKeys(): Promise<void> {
  if (!underWay && performance.now() - renewedAt.current < PAUSE_MS) throw new Error('Keys were renewed just now');
  renewedAt.current = performance.now();
  await logIn({ isQuiet: true });
}

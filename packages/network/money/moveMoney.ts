import type { Place } from 'packages/navigation/navigationService';
import { steadyNow } from 'packages/utils/steadyNow';
import { refusal } from '../request';
import type { Answer, AnyFetchConfig, ApiError, FetchConfig, SilentFetchConfig } from '../types';
import { isAnswerLost } from './isAnswerLost';
import { isTakenOver } from './isTakenOver';
import { sameCustomer } from './sameCustomer';

type Request<Body> = FetchConfig<Body> | SilentFetchConfig<Body>;

/** Asks the exchange without a word to the customer; rejects for every failure. */
export type Ask = <Body>(request: Request<Body>) => Promise<Answer<Body>>;

/** All that is known about one way to move money, apart from any screen: it may be asked for when the app starts anew. */
export type MoneyMove<Input, Body, Note = unknown> = {
  /**
   * For what must not happen twice: under this name the device remembers what was sent until its outcome is known. Give it
   * to `app/startup/moneyMoves.ts` as well. `input` and what `note` gives have to survive being written as JSON.
   */
  name?: string;
  /** Names it within a sentence, for whoever is on another page by then: "buy BTC 0,1". */
  what: (input: Input) => string;
  /** What there is to say of a success to the same customer, in place of "Accepted: buy BTC 0,1". */
  success?: (data: Body, input: Input) => string;
  /** Asked before anything moves, so its failure is told and stops it: what the history holds by now, for example. */
  note?: (input: Input, ask: Ask) => Promise<Note>;
  /**
   * What moves the money; its `answer` tells a success from a page that somebody else has sent. Nothing calls it off. In
   * place of a request it may be a function that does it, such as a signature: that rejects without a reason when the
   * customer says no, with a `refusal` when nothing has moved, and with anything else when nobody can know.
   */
  request: (input: Input, note: Note) => Request<Body> | (() => Promise<Body>) | undefined;
  /**
   * For an answer that was lost: looks for what the request has done, and gives what the exchange would have answered, or
   * nothing as long as there is no trace of it. Left out where the exchange keeps none that can be asked for.
   */
  lookUp?: (input: Input, ask: Ask, note: Note) => Promise<Body | undefined>;
  /**
   * For what the exchange takes on, and may still bring nothing of: why not, by its answer or by what `lookUp` has found. It
   * counts as refused then, and the form keeps what was typed.
   */
  refusalIn?: (data: Body, input: Input) => string | undefined;
  /** Where the customer finds the outcome; left out where that is the page with the button. */
  list?: (input: Input) => Place;
  /**
   * For what only lowers the stake, as the end of a position or of an order does: names what it ends. Other money that is on
   * its way doesn't hold it up, and nothing else ends the same at that time.
   */
  ends?: (input: Input) => string;
  /** For what can't wait until something has ended, as more margin for a position: only other money holds it up. */
  passesEndings?: boolean;
  /**
   * For the first of several steps: takes the others, where it was found only when its press was over, perhaps by the next
   * start of the app. `data` is what was found.
   */
  goOn?: (input: Input, send: SendMoney, data: Body) => Promise<unknown>;
};

/** One step of a press. */
export type SendMoney = <Input, Body, Note>(
  move: MoneyMove<Input, Body, Note>,
  input: Input,
) => Promise<MoneyOutcome<Body>>;

export type MoneyOutcome<Body> =
  /** The money has moved. */
  | { is: 'done'; data: Body }
  /** The exchange said no, and the customer has read why. */
  | { is: 'refused'; error: ApiError }
  /** Nobody can say yet. The customer has been told so, and stands before the list. */
  | { is: 'unknown' }
  /** There is nothing to say: called off, left at the codes, led elsewhere, or told already on another page. */
  | { is: 'left' };

/** What came of it, by the exchange's answer or by what was found in its place. */
export function judge<Input, Body>(
  { refusalIn }: Pick<MoneyMove<Input, Body, never>, 'refusalIn'>,
  input: Input,
  data: Body,
): MoneyOutcome<Body> {
  const reason = refusalIn?.(data, input);
  return reason === undefined ? { is: 'done', data } : { is: 'refused', error: refusal(reason) };
}

export type Send = (request: AnyFetchConfig) => Promise<unknown>;

/** The exchange may still be at work on a request whose answer was lost. */
const LOOK_FOR_MS = 5000;
const PAUSE_MS = 1000;

/** Looks again and again, for a while; a look that fails has found nothing. */
export async function find<Body>(look: () => Promise<Body | undefined>): Promise<Body | undefined> {
  const end = steadyNow() + LOOK_FOR_MS;
  for (;;) {
    const found = await look().catch(() => undefined);
    if (found !== undefined || steadyNow() > end) return found;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}

const quietly = { silent: false, showSnackbarOnError: false, isLookedUp: true };

/** A way to ask by the road of each request. */
export const askThrough = (send: Send, how: object = quietly) =>
  ((request) => send({ ...request, ...how } as AnyFetchConfig)) as Ask;

async function carryOut<Body>(request: Request<Body> | (() => Promise<Body>), send: Send): Promise<Body> {
  if (typeof request === 'function') return request();
  const { data } = (await send({ ...request, isLookedUp: true })) as Answer<Body>;
  // Money has moved, even where the exchange says nothing about it.
  return data ?? ({} as Body);
}

/** Carries it out once. Where the answer is lost, the exchange is asked what has become of it. */
export async function moveMoney<Body>(
  request: Request<Body> | (() => Promise<Body>),
  send: Send,
  lookUp: (() => Promise<Body | undefined>) | undefined,
): Promise<MoneyOutcome<Body>> {
  const customer = sameCustomer();
  const result = await carryOut(request, send).then(
    (data) => ({ data }),
    (error: ApiError | undefined) => ({ error }),
  );
  if ('error' in result) {
    const { error } = result;
    if (!error) return { is: 'left' };
    if (error.response && !isAnswerLost(error)) return isTakenOver(error) ? { is: 'left' } : { is: 'refused', error };
  }
  const isBack = await customer.isBack();
  if ('data' in result) return { is: 'done', data: result.data };
  const data = lookUp && isBack ? await find(lookUp) : undefined;
  // Whoever came after them may have been asked about in their place.
  return data === undefined || !(await customer.hasStayed()) ? { is: 'unknown' } : { is: 'done', data };
}

import type { Answer, AnyFetchConfig, ApiError, BodyOf, FetchConfig } from '../types';
import { isAnswerLost } from './isAnswerLost';
import { isTakenOver } from './isTakenOver';
import { sameCustomer } from './sameCustomer';

/** Asks the exchange without a word to the customer; rejects for every failure. */
export type Ask = <Config extends FetchConfig>(config: Config) => Promise<Answer<BodyOf<Config>>>;

export type MoneyMove<Config> = {
  request: Config;
  /**
   * For an answer that was lost: looks for what the request has done, and gives what the exchange would have answered, or
   * nothing as long as there is no trace of it. Left out where the exchange keeps none that can be asked for.
   */
  lookUp?: (ask: Ask) => Promise<BodyOf<Config> | undefined>;
  /** Opens the list in which the customer will find the outcome, with no way back to the form. */
  showList: () => Promise<unknown>;
};

export type MoneyOutcome<Body> =
  /** The money has moved. */
  | { is: 'done'; data: Body }
  /** The exchange said no, and the customer has read why. */
  | { is: 'refused'; error: ApiError }
  /** Nobody can say yet. The customer has been told so, and stands before the list. */
  | { is: 'unknown' }
  /** There is nothing to say: called off, left at the codes, or led elsewhere, as to the renewal of identity data. */
  | { is: 'left' };

export type Send = (config: AnyFetchConfig) => Promise<unknown>;

/** The exchange may still be at work on a request whose answer was lost. */
const LOOK_FOR_MS = 5000;
const PAUSE_MS = 1000;

async function find<Body>(look: () => Promise<Body | undefined>): Promise<Body | undefined> {
  const end = Date.now() + LOOK_FOR_MS;
  for (;;) {
    const found = await look().catch(() => undefined);
    if (found !== undefined || Date.now() > end) return found;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
}

const askThrough = (send: Send) =>
  (async (config) => {
    const answer = await send({ ...config, silent: true });
    // How a silent request tells of its failure.
    if (answer === true) throw new Error('Not answered');
    return answer;
  }) as Ask;

/** Sends the request once. Where its answer is lost, the exchange is asked what has become of it. */
export async function moveMoney<Config extends AnyFetchConfig>(
  send: Send,
  { request, lookUp }: MoneyMove<Config>,
): Promise<MoneyOutcome<BodyOf<Config>>> {
  const customer = sameCustomer();
  const result = await send({ ...request, isLookedUp: true }).then(
    // Money has moved, even where the exchange says nothing about it.
    (answer) => ({ data: (answer as Answer<BodyOf<Config>>).data ?? ({} as BodyOf<Config>) }),
    (error: ApiError | undefined) => ({ error }),
  );
  if ('error' in result) {
    const { error } = result;
    if (!error) return { is: 'left' };
    if (error.response && !isAnswerLost(error)) return isTakenOver(error) ? { is: 'left' } : { is: 'refused', error };
  }
  if (!(await customer.isBack())) return { is: 'left' };
  if ('data' in result) return { is: 'done', data: result.data };
  const data = lookUp && (await find(() => lookUp(askThrough(send))));
  return data === undefined ? { is: 'unknown' } : { is: 'done', data };
}

import type { QueryClient } from '@tanstack/react-query';
import i18n from 'packages/i18n';
import { randomUUID } from 'packages/platform/random';
import { SnackbarService } from 'packages/tessel-ui';
import { refusal } from '../request';
import type { ApiError } from '../types';
import { aboutOf, findOutcome, followUp, type Trace } from './followUp';
import { type About, isWantedAgain } from './messages';
import { askThrough, judge, moveMoney, type Send, type SendMoney } from './moveMoney';
import { refreshMoney } from './refreshMoney';
import { sameCustomer } from './sameCustomer';
import { type SentMoney, sentMoney } from './sentMoney';
import { enterTraffic } from './traffic';

type Options = {
  send: Send;
  client: QueryClient;
  /** Whether the form is still there: who has left it before anything was sent has called it off. */
  isFormOpen: () => boolean;
  /** What the press was about, where its first step was taken earlier. */
  about?: About;
};

/** Takes the further steps of a press whose first one was found late. */
export const goOnWith =
  (options: Pick<Options, 'send' | 'client'>) =>
  async (sent: SentMoney, trace: Trace, found: unknown): Promise<void> => {
    const { take, end } = moneySteps({ ...options, isFormOpen: () => true, about: aboutOf(sent, trace) });
    await trace.goOn?.(sent.input as never, take, found as never).finally(end);
  };

/** The steps of one press. */
export function moneySteps({ send, client, isFormOpen, about }: Options) {
  const ask = askThrough(send);
  const askAloud = askThrough(send, { silent: false, showSnackbarOnError: true });
  const addresses: (string | undefined)[] = [];
  const goOn = goOnWith({ send, client });
  const customer = sameCustomer();
  const way = enterTraffic({ hasRoad: about !== undefined });
  let firstNote: unknown;
  let isToldLater = false;

  /** Nobody does the same again without knowing of one whose outcome they have never heard. */
  const isWanted = async (move: Trace) => {
    const last = sentMoney.open().find(({ name }) => name === move.name);
    if (!last) return true;
    const found = await findOutcome(last, move, ask).catch(() => undefined);
    // It is no news for the next customer, nor may what follows on it move by their keys.
    if (!(await customer.hasStayed())) return false;
    // A search that was faster has told of it, and goes on with it.
    const isKnown = !sentMoney.has(last.id);
    if (found) sentMoney.forget(last.id);
    // The request was found refused, so it didn't move anything that could be moved twice.
    if (found?.is === 'refused') return true;
    if (found?.is === 'done' && !isKnown) await goOn(last, move, found.data);
    if (!(await isWantedAgain(aboutOf(last, move), found !== undefined))) return false;
    sentMoney.forget(last.id);
    return true;
  };

  const take: SendMoney = async (move, input) => {
    const isFirst = about === undefined;
    if (isFirst && !(await isWanted(move))) return { is: 'left' };
    let note: Parameters<typeof move.request>[1];
    try {
      note = (await move.note?.(input, askAloud)) as typeof note;
    } catch (error) {
      // If the first step fails, no money has moved, and the whole request fails.
      if (isFirst) throw error;
      return { is: 'refused', error: error as ApiError };
    }
    // What was only being prepared at a log-out doesn't move after the next log-in by itself.
    if (isFirst && customer.hasLeft()) return { is: 'left' };
    // The next customer's keys would sign it. A press goes on with its own customer, by what is so at that moment.
    if (!customer.isHere()) return isFirst || !(await customer.isBack()) ? { is: 'left' } : take(move, input);
    const request = move.request(input, note);
    // There is nothing to send any more, so the page that offered it shows old figures.
    if (!request) refreshMoney(client);
    const ended = move.ends?.(input);
    if (!request || (isFirst && !isFormOpen()) || !way.mayGo(ended, move.passesEndings)) return { is: 'left' };

    const what = move.what(input);
    about ??= { what, list: move.list?.(input) };
    if (isFirst) firstNote = note;
    if (typeof request !== 'function') addresses.push(request.url);
    const sent: SentMoney | undefined = move.name
      ? { id: randomUUID(), name: move.name, what, input, note, at: Date.now() }
      : undefined;
    // What follows on a first step has to come: a position without its stop loss costs more than a note that is missing.
    if (sent && !sentMoney.add(sent) && isFirst) {
      const reason = i18n.t('money_request.no_room.snackbar');
      SnackbarService.show({ type: 'danger', description: reason });
      // The exchange has said nothing: no page may speak of a price that has changed, or count an order.
      throw refusal(reason);
    }
    const { lookUp } = move;
    const answer = await way.go(ended, () => moveMoney(request, send, lookUp && (() => lookUp(input, ask, note))));
    const outcome = answer.is === 'done' ? judge(move, input, answer.data) : answer;
    if (isFirst && outcome.is === 'done') about.success = move.success?.(outcome.data, input);
    // Whoever has logged out meanwhile hears of it when they are back, and what follows on it goes on then.
    const hasLeft = sent && isFirst && outcome.is !== 'left' && !(await customer.hasStayed());
    if (sent && (hasLeft || outcome.is === 'unknown')) {
      isToldLater ||= Boolean(hasLeft);
      sentMoney.giveUp(sent.id, outcome);
      void followUp(sent, move, { ask, client, goOn }, !hasLeft);
      return { is: 'unknown' };
    }
    if (sent) sentMoney.forget(sent.id);
    return outcome;
  };

  return {
    take,
    end: way.leave,
    /** What the press was about: its first step. */
    about: () => about,
    note: () => firstNote,
    /** Whether its customer had logged out when the outcome came, and hears of it without the press. */
    isToldLater: () => isToldLater,
    addresses,
  };
}

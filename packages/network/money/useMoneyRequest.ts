import { NavigationRouteContext } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { presentCustomer, useAuth } from 'packages/auth';
import { navigationService } from 'packages/navigation/navigationService';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useContext, useRef, useState } from 'react';
import type { AnyFetchConfig } from '../types';
import { useFetch } from '../useFetch';
import { tellInPassing, tellThatNobodyKnows } from './messages';
import { moneySteps } from './moneySteps';
import type { MoneyMove, MoneyOutcome, Send, SendMoney } from './moveMoney';
import { pageOfPress } from './pageOfPress';
import { forgetMoney, refreshMoney } from './refreshMoney';
import { sameCustomer } from './sameCustomer';
import { counts, isEnding, isRoadBusy, type Owned, useTraffic } from './traffic';

/**
 * The one way to move money. What can be said of it without a screen stands at the top of a file:
 *
 *     export const placeOrder: MoneyMove<Order, OrderAnswer> = {
 *       name: 'order',
 *       what: ({ side, amount }) => i18n.t(`money.${side}.label`, { amount }),
 *       request: postOrder,
 *       lookUp: async ({ client_order_id }, ask) => (await ask(getOrder(client_order_id))).data,
 *       list: () => ({ name: 'TransactionHistoryScreen' }),
 *     };
 *
 * and the screen only switches on what came of it:
 *
 *     const { press, isBusy } = useMoneyRequest(placeOrder);
 *     const outcome = await press(order);
 *     if (outcome.is === 'done') void navigationService.resetWithHomeScreen('OrderSuccessScreen', outcome.data);
 *
 * - One press sends it once, however long the answer takes. An answer that is lost, or that can't be read by the form of
 *   the request, is looked up. Requests that refuse with status 200 say how, with `refusalIn`.
 * - Whoever is on another page by then hears of the outcome there, and the screen gets `left`.
 * - Money moves one press at a time. What only lowers the stake says what it `ends`, and goes beside the others.
 * - What has a `name` is remembered on the device until its outcome is known: the next start of the app looks for it, and
 *   nobody does the same again unseen.
 * - What is confirmed with the PIN is sent by the page beneath: call this hook there, and `press` once the PIN is right.
 *   Either page may be in view when the outcome comes.
 * - `recordedMove` writes most of this for whatever the history of transactions tells of. Requests of Pro and futures are
 *   sent like all others.
 *
 * A press that takes several steps holds them all, each with an outcome of its own. What it returns is that of the press:
 *
 *     const { press } = useMoneySteps(async (send, { order, triggers }: Family) => {
 *       const outcome = await send(placeOrder, order);
 *       if (outcome.is === 'done') for (const trigger of triggers) await send(placeOrder, trigger);
 *       return outcome;
 *     });
 *
 * A first step that is found only when the press is over goes on with its own `goOn`.
 */
export function useMoneyRequest<Input, Body, Note>(
  move: MoneyMove<Input, Body, Note>,
  options?: Options<Input, Body, Note>,
) {
  const { passesEndings } = move;
  return useMoneySteps((send, input: Input) => send(move, input), { passesEndings, ...options });
}

type Options<Input, Body, Note> = {
  /**
   * For what is done again and again on one screen, as orders are cancelled in their list. Every other screen is there for
   * one movement, and takes no press after it.
   */
  isRepeatable?: boolean;
  /** What its button ends, as `ends` of its moves names that: it is busy only as long as somebody ends the same. */
  ends?: readonly string[];
  /** As that of its move. */
  passesEndings?: boolean;
  /**
   * Runs after each success, wherever the customer is by then; the screen itself may be gone. `note` is that of the first
   * step: what was so before anything moved.
   */
  onDone?: (input: Input, data: Body, note: Note) => void;
  /**
   * For a form on a page that is never closed, such as a tab: it begins anew once the money has moved, or may have, and takes
   * the next press.
   */
  onMoved?: () => void;
};

/** Whether money has moved, or may have: the form must not send it again. */
const hasMoved = ({ is }: MoneyOutcome<unknown>) => is === 'done' || is === 'unknown';

const LEFT = { is: 'left' } as const;

export const asItIs = (request: AnyFetchConfig) => request;

export function useMoneySteps<Input, Body, Note = unknown>(
  steps: (send: SendMoney, input: Input) => Promise<MoneyOutcome<Body>>,
  { isRepeatable = false, ends, passesEndings, onDone, onMoved }: Options<Input, Body, Note> = {},
) {
  const client = useQueryClient();
  const sendRetail = useFetch(asItIs);
  // Only the traffic of whoever is signed in counts.
  useAuth();
  const isTrafficBusy = useTraffic((traffic) =>
    ends ? ends.some((each) => isEnding(each, traffic)) : isRoadBusy(passesEndings, traffic),
  );
  // A page that is never closed is there for the next customer, too.
  const [pressed, setPressed] = useState<Owned>();
  // The next press may come before the screen is drawn again.
  const taken = useRef<Owned>(undefined);
  const isOpen = useIsOpen();
  const form = useContext(NavigationRouteContext)?.key;

  const run = async (input: Input): Promise<{ outcome: MoneyOutcome<Body>; isOver?: boolean }> => {
    const page = pageOfPress(form);
    const customer = sameCustomer();
    const send: Send = (request) => (request.via ?? sendRetail)(request);
    const { take, end, about, note, addresses, isToldLater } = moneySteps({
      send,
      client,
      isFormOpen: () => isOpen.current,
    });
    const outcome = await steps(take, input).finally(end);
    const subject = about();
    if (outcome.is === 'left' || !subject) return { outcome };
    // They may have left during a later step.
    if (isToldLater() || !(await customer.isBack())) return { outcome: LEFT };

    // Another form may have taken its place on the page.
    const isInView = page.isInView(addresses) && (!onMoved || isOpen.current);
    if (hasMoved(outcome)) onMoved?.();
    const staysOpen = onMoved || (isRepeatable && (outcome.is === 'done' || !subject.list));
    // Whoever is led to the list has left the form for good.
    const isOver = hasMoved(outcome) && !staysOpen;
    if (isOver) void page.close(isInView);
    if (outcome.is === 'done') onDone?.(input, outcome.data, note() as Note);
    if (isInView && outcome.is === 'unknown') {
      forgetMoney(client);
      if (subject.list) await navigationService.leadTo(subject.list);
      tellThatNobodyKnows();
    }
    // What was refused may have been asked for by old figures.
    refreshMoney(client);
    if (isInView) return { outcome, isOver };
    tellInPassing(outcome, subject);
    return { outcome: LEFT };
  };

  const press = async (input: Input): Promise<MoneyOutcome<Body>> => {
    if (taken.current && counts(taken.current)) return LEFT;
    const own: Owned = { customer: presentCustomer() };
    taken.current = own;
    setPressed(own);
    let isOver = false;
    try {
      const result = await run(input);
      isOver = result.isOver ?? false;
      return result.outcome;
    } catch (error) {
      // What failed on the way to the request has been told by the question that failed.
      if (error === undefined || isAxiosError(error)) return LEFT;
      throw error;
    } finally {
      if (!isOver && taken.current === own) {
        taken.current = undefined;
        setPressed(undefined);
      }
    }
  };

  return { press, isBusy: (pressed !== undefined && counts(pressed)) || isTrafficBusy };
}

import { isAxiosError } from 'axios';
import { queryClient } from '../query/queryClient';
import { sendRetail } from '../useFetch';
import { tellInPassing } from './messages';
import { moneySteps } from './moneySteps';
import type { MoneyMove, MoneyOutcome, Send } from './moveMoney';
import { refreshMoney } from './refreshMoney';
import { sameCustomer } from './sameCustomer';
import { isRoadBusy, useTraffic } from './traffic';

const send: Send = (request) => (request.via ? request.via(request) : sendRetail(() => request));

const whenRoadIsFree = () =>
  new Promise<void>((resolve) => {
    const look = () => {
      if (isRoadBusy()) return;
      stop();
      resolve();
    };
    const stop = useTraffic.subscribe(look);
    look();
  });

/**
 * For money that moves without a press, on no page: the second of two steps that the customer has agreed to at once, say.
 * It waits while other money is on its way. Then `decide` says what to send, by the figures of that moment, or that nothing
 * is to be sent. Whoever calls this tells of the outcome, unless nobody knows it.
 */
export async function moveInTurn<Input, Body, Note>(
  move: MoneyMove<Input, Body, Note>,
  decide: () => Promise<Input | undefined>,
): Promise<MoneyOutcome<Body>> {
  const customer = sameCustomer();
  for (;;) {
    await whenRoadIsFree();
    if (!(await customer.hasStayed())) return { is: 'left' };
    const input = await decide();
    if (!(await customer.hasStayed())) return { is: 'left' };
    // Whatever left nothing to send may not show on any page yet.
    if (input === undefined) {
      refreshMoney(queryClient);
      return { is: 'left' };
    }
    const { take, end, about } = moneySteps({ send, client: queryClient, isFormOpen: () => true });
    const outcome = await take(move, input)
      .catch((error: unknown): MoneyOutcome<Body> => {
        if (isAxiosError(error)) return { is: 'refused', error };
        if (error === undefined) return { is: 'left' };
        throw error;
      })
      .finally(end);
    // Another request has taken its turn meanwhile, or the app has locked: wait for that to end, and decide anew.
    if (outcome.is === 'left' && isRoadBusy()) continue;
    if ((outcome.is === 'left' || outcome.is === 'refused') && !customer.isHere()) continue;
    refreshMoney(queryClient);
    if (outcome.is === 'unknown' && (await customer.hasStayed())) tellInPassing(outcome, about()!);
    return outcome;
  }
}

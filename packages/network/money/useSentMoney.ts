import { useQueryClient } from '@tanstack/react-query';
import { useAuth } from 'packages/auth/useAuth';
import { useEffect } from 'react';
import { useFetch } from '../useFetch';
import { followUp, type Trace } from './followUp';
import { goOnWith } from './moneySteps';
import { askThrough, type Send } from './moveMoney';
import { sentMoney } from './sentMoney';
import { asItIs } from './useMoneyRequest';

/** By name: what can be sent and must not happen twice. Each is loaded when it is asked for. */
export type MoneyMoves = Record<string, () => Promise<Trace>>;

/** After a start or an unlock: says what has come of money that was on its way when the app ended. */
export function useSentMoney(moves: MoneyMoves): void {
  const client = useQueryClient();
  const sendRetail = useFetch(asItIs);
  const { isLoggedIn } = useAuth();
  useEffect(() => {
    if (!isLoggedIn) return;
    const send: Send = (request) => (request.via ?? sendRetail)(request);
    const means = { ask: askThrough(send), client, goOn: goOnWith({ send, client }) };
    for (const sent of sentMoney.open()) {
      void moves[sent.name]?.().then((trace) => followUp(sent, trace, means));
    }
  }, [isLoggedIn, moves, sendRetail, client]);
}

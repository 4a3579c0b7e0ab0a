import { useQueryClient } from '@tanstack/react-query';
import { isAxiosError } from 'axios';
import { PopupService } from 'packages/components';
import i18n from 'packages/i18n';
import { endTask } from 'packages/navigation/endTask';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useRef, useState } from 'react';
import { create } from 'zustand';
import type { AnyFetchConfig, BodyOf } from '../types';
import { useFetch } from '../useFetch';
import { type MoneyMove, type MoneyOutcome, moveMoney, type Send } from './moveMoney';
import { forgetMoney, refreshMoney } from './refreshMoney';

type Options = {
  /**
   * For what is done again and again on one screen, as orders are cancelled in their list. Every other screen is there for
   * one movement, and takes no press after it.
   */
  isRepeatable?: boolean;
  /** The road to another API than the retail one. */
  send?: Send;
};

/** Whoever goes back from a slow request and opens the form again meets the one that is still on its way. */
const useTraffic = create(() => ({ isBusy: false }));

/** Or may have: nobody is to try it again unseen. */
const hasMoved = ({ is }: MoneyOutcome<unknown>) => is === 'done' || is === 'unknown';

const sayThatNobodyKnows = () =>
  void PopupService.show({
    title: i18n.t('money_request.unknown.title'),
    description: i18n.t('money_request.unknown.desc'),
    confirmText: i18n.t('money_request.unknown.cta'),
    showCancel: false,
  });

const asItIs = (config: AnyFetchConfig) => config;

/**
 * The one way to send a request that moves money. One press sends it once, however long the answer takes, and the screen
 * switches on what came of it:
 *
 *     const { press, isBusy } = useMoneyRequest(async (form: Form) => ({ request: …, lookUp: …, showList: … }));
 *     <Button loading={isBusy} onPress={async () => { const outcome = await press(form); … }}>
 *
 * `prepare` begins at the press: whatever has to be checked or fetched first belongs in there. Nothing in place of a
 * movement calls it off.
 */
export function useMoneyRequest<Input, Config extends AnyFetchConfig>(
  prepare: (input: Input) => MoneyMove<Config> | undefined | Promise<MoneyMove<Config> | undefined>,
  { isRepeatable = false, send }: Options = {},
) {
  const queryClient = useQueryClient();
  const sendRetail = useFetch(asItIs);
  const isTrafficBusy = useTraffic(({ isBusy }) => isBusy);
  const [isPressed, setIsPressed] = useState(false);
  // The next press may come before the screen is drawn again.
  const isTaken = useRef(false);
  const isOpen = useIsOpen();

  const run = async (input: Input): Promise<MoneyOutcome<BodyOf<Config>>> => {
    const move = await prepare(input);
    if (!move || !isOpen.current || useTraffic.getState().isBusy) return { is: 'left' };
    useTraffic.setState({ isBusy: true });
    try {
      const outcome = await moveMoney(send ?? sendRetail, move);
      if (hasMoved(outcome) && !isRepeatable) void endTask();
      if (outcome.is === 'unknown') {
        forgetMoney(queryClient);
        await move.showList();
        sayThatNobodyKnows();
      }
      return outcome;
    } finally {
      useTraffic.setState({ isBusy: false });
    }
  };

  const press = async (input: Input): Promise<MoneyOutcome<BodyOf<Config>>> => {
    if (isTaken.current) return { is: 'left' };
    isTaken.current = true;
    setIsPressed(true);
    let isOver = false;
    try {
      const outcome = await run(input);
      // What was refused may have been asked for by old figures.
      if (outcome.is !== 'left') refreshMoney(queryClient);
      isOver = hasMoved(outcome) && !isRepeatable;
      return outcome;
    } catch (error) {
      // What failed on the way to the request has been told by the question that failed.
      if (error === undefined || isAxiosError(error)) return { is: 'left' };
      throw error;
    } finally {
      isTaken.current = isOver;
      setIsPressed(isOver);
    }
  };

  return { press, isBusy: isPressed || isTrafficBusy };
}

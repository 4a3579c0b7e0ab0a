import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useCloseItself } from 'modules/shared/screen/useCloseItself';
import { useGoBackOrHome } from 'modules/shared/screen/useGoBackOrHome';
import { forgetUnusedToken } from 'packages/auth';
import { PopupLoadingService } from 'packages/components';
import { isAnswerLost, type OTPChallengeParams, OTPStrategies } from 'packages/network';
import { currentSignIn } from 'packages/network/call/signIn';
import { SnackbarService } from 'packages/tessel-ui';
import { useIsOpen } from 'packages/utils/useIsOpen';
import { useCallback, useEffect, useRef, useState } from 'react';

type Options = {
  /** Leaves the screen in view while the code is checked. */
  isQuiet?: boolean;
  /** The screen stands in the place of the one that asked, so there is none to go back to. */
  isReplacement?: boolean;
};

/** How long whoever asked has to move on after the right code. */
const MOVE_ON_MS = 600;

const uncoverApp = () => PopupLoadingService.hide().catch(() => {});

/** Covers the app while a code is checked, and only as long as its screen is in view: another page is there to be used. */
function useCover(isInView: boolean) {
  const isCovering = useRef(false);
  const cover = async () => {
    isCovering.current = true;
    await PopupLoadingService.show().catch(() => {});
  };
  const uncover = useCallback(async () => {
    if (isCovering.current) await uncoverApp();
    isCovering.current = false;
  }, []);
  useEffect(() => (isInView ? () => void uncover() : undefined), [isInView, uncover]);
  return { cover, uncover };
}

/**
 * The road of every code screen: it sends the blocked request again with the codes, and whoever waits for that request
 * gets its answer, or a cancel when the customer leaves. `confirm` rejects for a wrong code, and can be called again.
 */
export function useStepUp<Codes>(
  send: (codes: Codes) => Promise<unknown>,
  { isQuiet = false, isReplacement = false }: Options = {},
) {
  const navigation = useNavigation();
  const route = useRoute();
  const goBackOrHome = useGoBackOrHome();
  const leave = useCloseItself();
  // The first ones: later parameters would belong to another request.
  const [waiting] = useState((route.params ?? {}) as Partial<OTPChallengeParams>);
  const isLogin = waiting.fetchParams?.otpStrategy === OTPStrategies.LOGIN_API;
  const [state, setState] = useState<'open' | 'checking' | 'done'>('open');
  const check = useRef<Promise<void>>(undefined);
  const isChecking = useRef(false);
  const isOpen = useIsOpen();
  const isFocused = useIsFocused();
  const { cover, uncover } = useCover(isFocused);

  const cancel = useCallback(() => {
    try {
      waiting.onCancel?.();
    } catch {
      // The page that waited for the answer has gone.
    }
  }, [waiting]);

  useEffect(() => {
    // The blocked request may have covered the app, and now the customer has to type.
    void uncoverApp();
    return () => {
      // A code on its way may still be right: then that is the outcome, and not the leaving. Only a log-in is given up.
      if (!isChecking.current || isLogin) cancel();
    };
  }, [cancel, isLogin]);

  // After a reload in the browser nobody waits any more.
  const isOrphan = typeof waiting.onSuccess !== 'function';
  useEffect(() => {
    if (isOrphan) goBackOrHome();
  }, [isOrphan, goBackOrHome]);

  // Behind another screen nothing is left to do: the work is done, or the server has asked for the next code up there.
  const isLeftOver = isFocused ? state === 'done' && !isReplacement : state !== 'open';
  useEffect(() => {
    if (!isLeftOver) return undefined;
    const timer = setTimeout(leave, MOVE_ON_MS);
    return () => clearTimeout(timer);
  }, [isLeftOver, leave]);

  const run = async (codes: Codes) => {
    const signIn = currentSignIn();
    isChecking.current = true;
    setState('checking');
    // What was wrong with the last code must not stand beside the success of this one.
    void SnackbarService.getSnackbar().then((bar) => bar.close());
    if (!isQuiet) await cover();
    const outcome = await send(codes).then(
      // A request that keeps its failures to itself tells of one by `true`.
      (answer) => (answer === true ? { error: new Error('The request was refused') } : { answer }),
      (error: unknown) => ({ error }),
    );
    await uncover();

    // No pause from here on: whatever closes the screen now must find the outcome told.
    isChecking.current = false;
    if (isLogin && !isOpen.current) return forgetUnusedToken();
    if ('error' in outcome && waiting.onFailure && isAnswerLost(outcome.error)) {
      // Another code would send the request once more, which may have been carried out.
      setState('done');
      waiting.onFailure(outcome.error);
      // In the place of the form, the customer waits here until its outcome is known, and is led on then.
      if (isReplacement && waiting.fetchParams?.isLookedUp) return void (isQuiet || !isOpen.current || cover());
      const isFirst = navigation.getState()?.routes[0]?.key === route.key;
      if (isOpen.current) (isFirst ? goBackOrHome : leave)();
      throw outcome.error;
    }
    if ('error' in outcome) {
      check.current = undefined;
      setState('open');
      // Money that was refused after its customer had logged out is news for them: they didn't call it off.
      if (!isOpen.current && signIn.isOver() && waiting.fetchParams?.isLookedUp) waiting.onFailure?.(outcome.error);
      else if (!isOpen.current) cancel();
      throw outcome.error;
    }
    setState('done');
    if (isOpen.current && !waiting.disableBackOnSuccess && !isReplacement) leave();
    waiting.onSuccess?.(outcome.answer);
  };

  /** One check at a time, and none after the right code: the request would be carried out twice. */
  const confirm = (codes: Codes): Promise<void> => {
    check.current ??= run(codes);
    return check.current;
  };

  return { confirm, isChecking: state === 'checking' || (state === 'done' && isReplacement) };
}

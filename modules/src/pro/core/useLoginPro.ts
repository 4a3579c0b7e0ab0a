import { FeaturesSwitcherMode } from 'packages/config/constants';
import { NavigationService, navigationService, retailAppStore } from 'packages/navigation';
import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';
import { currentSignIn } from 'packages/network/call/signIn';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_SWITCH_APP_MODE } from 'packages/tracking/startEvents';
import { useMemo } from 'react';
import { statusLock } from './featureControl/statusLock';
import { logIn } from './keys';
import { useProStore } from './stores/useProStore';

/** Whether a customer stands in the Pro area, or would come back to it. */
function isProOpen(): boolean {
  const main = NavigationService.getNavigator().getRootState()?.routes.at(-1);
  return main?.state?.routes.some(({ name }) => name === 'ProStack') ?? false;
}

/** Logs the signed-in customer in to Pro, which has no log-in of its own: their retail token buys the keys. */
export function useLoginPro() {
  const tracking = useTracking();

  return useMemo(() => {
    const leavePro = () => {
      void navigationService.reset('MainStack');
      retailAppStore.getState().appMode.switchAppMode(FeaturesSwitcherMode.RETAIL);
      tracking.logEvent(K_TRACKING_DOVRA_SWITCH_APP_MODE, { mode: FeaturesSwitcherMode.RETAIL });
    };

    return {
      /** Who cannot be logged in is led out of the Pro area; on any other page they go on undisturbed. */
      loginPro: async (onSuccess?: () => void): Promise<void> => {
        const signIn = currentSignIn();
        try {
          await logIn({ isQuiet: false });
          onSuccess?.();
        } catch {
          await statusLock.waitForUnlock();
          if (signIn.isOver()) return;
          if (featureControlStore.getState().status === FeatureFlagStatus.MAINTENANCE) onSuccess?.();
          else if (isProOpen()) leavePro();
        }
      },
      /** Runs what needs a Pro log-in; whoever asks for it hears of a failure, and tells the customer. */
      ensureLogin: async <Result>(action: () => Result | Promise<Result>): Promise<Result> => {
        if (!useProStore.getState().auth.isLoggedInPro) await logIn({ isQuiet: true });
        return action();
      },
    };
  }, [tracking]);
}

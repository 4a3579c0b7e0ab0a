import { FeaturesSwitcherMode } from 'packages/config/constants';
import { NavigationService, navigationService, retailAppStore } from 'packages/navigation';
import { FeatureFlagStatus, featureControlStore } from 'packages/navigation/featureControl';
import { currentSignIn } from 'packages/network/call/signIn';
import { type Formed, or, text } from 'packages/network/form';
import { useTracking } from 'packages/tracking';
import { K_TRACKING_DOVRA_SWITCH_APP_MODE } from 'packages/tracking/startEvents';
import { useMemo } from 'react';
import { statusLock } from './featureControl/statusLock';
import { publicRequest } from './fetchConfigBuilder';
import { usePerpsStore } from './stores/usePerpsStore';
import { useProStore } from './stores/useProStore';
import { useFetch } from './useFetch';

/** Only who has a futures wallet gets keys for it. */
const keys = { access_token: text, secret: text, nex_key_id: or(text, ''), nex_private_key_base64: or(text, '') };

const login = (token: string, showSnackbarOnError: boolean) =>
  publicRequest({
    method: 'post',
    url: '/v1/fe-api/login',
    data: { params: { token } },
    answer: keys,
    showSnackbarOnError,
  });

function keep({ access_token, secret, nex_key_id, nex_private_key_base64 }: Formed<typeof keys>): void {
  useProStore.getState().auth.setCredentials({ apiKey: access_token, secret });
  usePerpsStore.getState().auth.setPerpsAuth({ keyId: nex_key_id, privateKey: nex_private_key_base64 });
}

/** Whether a customer stands in the Pro area, or would come back to it. */
function isProOpen(): boolean {
  const main = NavigationService.getNavigator().getRootState()?.routes.at(-1);
  return main?.state?.routes.some(({ name }) => name === 'ProStack') ?? false;
}

type SignIn = ReturnType<typeof currentSignIn>;

/** Each log-in ends the keys of the one before, so whoever wants one while another is under way waits for that. */
let underWay: { signIn: SignIn; isQuiet: boolean; done: Promise<void> } | undefined;

/** Logs the signed-in customer in to Pro, which has no log-in of its own: their retail token buys the keys. */
export function useLoginPro() {
  const request = useFetch(login);
  const tracking = useTracking();

  return useMemo(() => {
    /** Keys that arrive after a log-out belong to nobody here any more. */
    const fetchKeys = async (signIn: SignIn, isQuiet: boolean) => {
      const { data } = await request(signIn.token, !isQuiet);
      if (signIn.isOver()) throw new Error('The customer has left');
      keep(data.data);
    };

    const logIn = (signIn: SignIn, { isQuiet }: { isQuiet: boolean }): Promise<void> => {
      const other = underWay;
      if (other && !other.signIn.isOver()) {
        // A quiet one tells nobody why it has failed.
        return isQuiet || !other.isQuiet ? other.done : other.done.catch(() => logIn(signIn, { isQuiet }));
      }
      const done = fetchKeys(signIn, isQuiet).finally(() => {
        if (underWay?.done === done) underWay = undefined;
      });
      underWay = { signIn, isQuiet, done };
      return done;
    };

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
          await logIn(signIn, { isQuiet: false });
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
        if (!useProStore.getState().auth.isLoggedInPro) await logIn(currentSignIn(), { isQuiet: true });
        return action();
      },
    };
  }, [request, tracking]);
}

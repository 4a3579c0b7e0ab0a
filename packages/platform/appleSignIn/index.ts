/*
 * Signs a customer in with Apple in one of two ways and brings both answers into one shape.
 * `login` takes the native request where the device supports it and Android's web page otherwise;
 * each makes a fresh nonce and returns the one that goes with the token.
 */
import { appleAuth, appleAuthAndroid } from '@invertase/react-native-apple-authentication';
import { randomUUID } from 'expo-crypto';
import { activeEnvironmentConfig } from 'packages/config';

export type AppleResult = { idToken?: string; nonce: string; user?: { email?: string } };

async function loginOnAndroid(): Promise<AppleResult> {
  const nonce = randomUUID();
  const { clientId = '', redirectUri = '' } = activeEnvironmentConfig.APPLE_LOGIN_ANDROID ?? {};
  appleAuthAndroid.configure({
    clientId,
    redirectUri,
    responseType: appleAuthAndroid.ResponseType.ALL,
    scope: appleAuthAndroid.Scope.ALL,
    nonce,
    state: randomUUID(),
  });
  const { id_token, nonce: used, user } = await appleAuthAndroid.signIn();
  // The kit may report the nonce it used; where it gives none, the one made above stands.
  return { idToken: id_token, nonce: used ?? nonce, user: user && { email: user.email } };
}

async function loginOnApple(): Promise<AppleResult> {
  const nonce = randomUUID();
  const {
    identityToken,
    nonce: used,
    email,
  } = await appleAuth.performRequest({
    requestedOperation: appleAuth.Operation.LOGIN,
    requestedScopes: [appleAuth.Scope.EMAIL, appleAuth.Scope.FULL_NAME],
    nonce,
  });
  // An empty nonce also gives way to the one made here, and a null token becomes undefined to fit
  // the type.
  return { idToken: identityToken ?? undefined, nonce: used || nonce, user: email ? { email } : undefined };
}

export const appleSignIn = {
  /** Android signs in on a web page, which needs a key. */
  get isSupported(): boolean {
    return (
      appleAuth.isSupported || (appleAuthAndroid.isSupported && Boolean(activeEnvironmentConfig.APPLE_LOGIN_ANDROID))
    );
  },
  // Does not look at the Android key: without it the page would be set up with an empty
  // `clientId`, so `isSupported` has to be checked first.
  login: () => (appleAuth.isSupported ? loginOnApple() : loginOnAndroid()),
};

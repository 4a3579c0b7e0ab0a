import { activeEnvironmentConfig } from 'packages/config';
import type { DriveRefusal, GoogleDrive } from './types';

export type { DriveRefusal, DriveSession, GoogleDrive } from './types';

const SCOPES = ['drive.appdata', 'drive.appfolder'].map((name) => `https://www.googleapis.com/auth/${name}`);

const refusal = (code: DriveRefusal['code']): DriveRefusal => ({ code });

/** The kit's account is that of a log-in by Google, too, so it is told each time what is wanted of it. */
async function kit() {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  const { GOOGLE_WEB_CLIENT_ID: webClientId } = activeEnvironmentConfig;
  // No more than that: with a code for a server Android asks the customer again each time, and never signs in silently.
  GoogleSignin.configure({ webClientId });
  return GoogleSignin;
}

export const googleDrive: GoogleDrive = {
  address: 'https://www.googleapis.com',

  async isAvailable() {
    const google = await kit();
    return google.hasPlayServices({ showPlayServicesUpdateDialog: false }).catch((error: { code?: string }) => {
      // Any other failure says nothing about the phone.
      return error.code !== 'PLAY_SERVICES_NOT_AVAILABLE';
    });
  },

  async currentEmail() {
    const google = await kit();
    if (!google.hasPreviousSignIn()) return undefined;
    // An iPhone forgets with each start who that was, and anybody can take their leave back at Google.
    const { data: account } = await google.signInSilently();
    return account?.scopes?.some((scope) => SCOPES.includes(scope)) ? account.user.email : undefined;
  },

  async open(isNew) {
    const google = await kit();
    if (isNew) await google.signOut().catch(() => {});
    const saved = await google.signInSilently();
    // Whoever closes the choice is no failure for the kit.
    if (saved.type !== 'success' && (await google.signIn()).type !== 'success') throw refusal('signInCanceled');
    const hasScopes = () => google.getCurrentUser()?.scopes?.some((scope) => SCOPES.includes(scope));
    if (!hasScopes()) {
      const consent = await google.addScopes({ scopes: SCOPES }).catch(() => undefined);
      if (consent?.type !== 'success' || !hasScopes()) throw refusal('permissionNotGranted');
    }
    const { accessToken } = await google.getTokens();
    return { email: google.getCurrentUser()?.user.email ?? '', accessToken };
  },

  async leave() {
    const google = await kit();
    if (google.hasPreviousSignIn()) await google.signOut();
  },

  forgetToken: async (accessToken) => void (await (await kit()).clearCachedAccessToken(accessToken)),
};

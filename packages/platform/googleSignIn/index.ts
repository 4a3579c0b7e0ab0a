import { activeEnvironmentConfig } from 'packages/config';

/** A cancelled sign-in has no data. */
export type GoogleResult = { data?: { idToken: string | null; user: { email: string } } | null };

const kit = async () => (await import('@react-native-google-signin/google-signin')).GoogleSignin;

export const googleSignIn = {
  /** Without its key the kit refuses to start. */
  get isSupported(): boolean {
    return Boolean(activeEnvironmentConfig.GOOGLE_WEB_CLIENT_ID);
  },
  configure(): void {
    const { GOOGLE_WEB_CLIENT_ID: webClientId } = activeEnvironmentConfig;
    void kit().then((google) => google.configure({ webClientId, offlineAccess: true, forceCodeForRefreshToken: true }));
  },
  async login(): Promise<GoogleResult> {
    const google = await kit();
    // Signed out first, so that the customer chooses the account each time.
    await google.signOut().catch(() => {});
    await google.hasPlayServices();
    return google.signIn();
  },
};

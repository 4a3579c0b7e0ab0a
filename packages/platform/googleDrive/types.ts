export type DriveSession = { email: string; accessToken: string };

/** "signInCanceled": the customer closed the choice of accounts. "permissionNotGranted": they said no to the folder. */
export type DriveRefusal = { code: 'signInCanceled' | 'permissionNotGranted' };

/** The customer's Google account, as far as it lets the app into the hidden folder that it has in their Drive. */
export interface GoogleDrive {
  /** Where the files are asked for. */
  address: string;
  /** False on phones that come without Google's services. Asks the customer nothing. */
  isAvailable(): Promise<boolean>;
  /** The account that is signed in and has let the app in; undefined without one. Asks the customer nothing. */
  currentEmail(): Promise<string | undefined>;
  /** Signs in, if need be with a question; a new session lets the customer choose the account. Rejects with a `DriveRefusal`. */
  open(isNew: boolean): Promise<DriveSession>;
  /** Signs out; the next session asks for the account again. */
  leave(): Promise<void>;
  /** Android keeps a token that Google has refused until it is told. */
  forgetToken(accessToken: string): Promise<void>;
}

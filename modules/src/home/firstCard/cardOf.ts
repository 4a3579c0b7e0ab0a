type State = {
  isLoggedIn: boolean;
  isEmailVerified: boolean;
  /** The identity's state and the history are on their way. */
  isLoading: boolean;
  /** Nobody could tell how far the identity verification has come. */
  isIdentityUnknown: boolean;
  status: string;
  /** Known to be without any transaction. */
  isNew: boolean;
};

/** What the home begins with. */
export function cardOf({ isLoggedIn, isEmailVerified, isLoading, isIdentityUnknown, status, isNew }: State) {
  if (!isLoggedIn) return 'guest';
  if (isLoading) return 'loading';
  if (!isEmailVerified) return 'email';
  if (isIdentityUnknown) return 'failed';
  if (!status) return 'verify';
  if (status === 'pending' || status === 'rejected') return status;
  return isNew ? 'deposit' : 'value';
}

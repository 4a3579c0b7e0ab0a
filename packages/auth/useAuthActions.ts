import { createContext, useContext } from 'react';
import { lock } from './AuthActions';

type AuthActionsValue = {
  /** Forgets the sign-in and keeps the PIN. */
  lock: () => void;
  /** Ends the sign-in everywhere. It never rejects; whoever calls it decides where to go afterwards. */
  logout: () => Promise<void>;
  /** Loads the signed-in customer's record anew. */
  refetch: () => Promise<unknown>;
};

const missing = async (): Promise<never> => {
  throw new Error('AuthActionsProvider is missing');
};

export const AuthActionsContext = createContext<AuthActionsValue>({ lock, logout: missing, refetch: missing });

export const useAuthActions = () => useContext(AuthActionsContext);

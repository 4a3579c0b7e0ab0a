import { type UserDetail, useAuthActions, useAuthBoundStore } from 'packages/auth';
import { coverWhile } from 'packages/components/popup/coverWhile';
import { explain, type OTPChallengeParams, tellFailure } from 'packages/network';
import { useRef } from 'react';

type Change = {
  isMade: (user: UserDetail) => boolean;
  onMade: () => void;
  /** Opens the screen that asks for the code and makes the change with it. */
  ask: (outcome: Pick<OTPChallengeParams, 'onSuccess' | 'onFailure'>) => unknown;
};

/**
 * Changes what protects the account. The answer may be lost after the change was made, and the customer's record tells
 * then: who takes an authenticator that is on for one that is off would throw away the key to the account.
 */
export function useProtectionChange(): (change: Change) => Promise<unknown> {
  const { refetch } = useAuthActions();
  const isUnknown = useRef(false);

  return async ({ isMade, onMade, ask }) => {
    const isMadeAfterAll = async () => {
      // Without the record nobody knows, and the next try begins with the same question.
      isUnknown.current = (await coverWhile(() => refetch().catch(() => true))) === true;
      const { user } = useAuthBoundStore.getState().auth;
      return user !== undefined && isMade(user);
    };
    if (isUnknown.current && (await isMadeAfterAll())) return onMade();
    return ask({
      onSuccess: () =>
        requestAnimationFrame(() => {
          onMade();
          refetch().catch(() => {});
        }),
      onFailure: async (error) => {
        if (await isMadeAfterAll()) onMade();
        else tellFailure(error, explain(error) ?? '');
      },
    });
  };
}

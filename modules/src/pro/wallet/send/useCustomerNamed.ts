import { isAnswerLost } from 'packages/network';
import { useQueryUsername } from 'packages/username';
import { mayBeKey } from 'packages/utils/mayBeKey';
import { useSettled } from 'packages/utils/useSettled';

/** What a username may look like. So do most addresses: it only tells what is worth a question. */
export const K_VALID_USERNAME_PATTERN = /^@?[a-zA-Z0-9._]*$/;

/** Addresses never begin like this. */
export const isMeantAsUsername = (typed: string) => typed.startsWith('@');

type Named =
  | { is: 'found'; username: string; fullname?: string }
  /** The exchange hasn't answered yet. */
  | { is: 'asked' }
  | { is: 'nobody' }
  /** The exchange didn't answer. */
  | { is: 'unknown'; askAgain: () => void };

/** The customer of Dovra whom a text names: only the exchange knows whether there is one. */
export function useCustomerNamed(typed: string): Named {
  const name = K_VALID_USERNAME_PATTERN.test(typed) && !mayBeKey(typed) ? typed.replace('@', '') : '';
  const settled = useSettled(name);
  const { data, error, isFetching, refetch } = useQueryUsername({ username: `@${settled}` }, settled !== '');
  if (!name) return { is: 'nobody' };
  if (settled !== name || (isFetching && !data)) return { is: 'asked' };
  const { username, fullname } = data?.data.payload ?? {};
  if (username) return { is: 'found', username, fullname };
  return isAnswerLost(error) ? { is: 'unknown', askAgain: () => void refetch() } : { is: 'nobody' };
}
